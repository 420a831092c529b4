import type { RootState } from 'src/App/store/rootReducer';
import { getRozivLockupContractId } from 'src/shared/chain/lockups/rozivLockupsSelectors';
import { getDeserialization } from './deserialization';
import type { MetaTransactionEntityType } from './entityTypes';
import type { QuoteTransaction } from './metaApi';

/** Here a claim from the lock-ups is what the user, or a page, has asked for. */
const AS_ASKED: MetaTransactionEntityType[] = [
  'tge_lockup_claim',
  'custom_transaction_sequence',
  'roziv_wallet_selector_linking_request',
];

/**
 * Finds the claim with which the relayer begins where only the released lock-ups cover a payment. It is neither the payment
 * nor a part of it.
 */
export function findsAddedClaim(state: RootState, type?: MetaTransactionEntityType) {
  const lockups = type && AS_ASKED.includes(type) ? undefined : getRozivLockupContractId(state);
  return ({ receiver_id }: QuoteTransaction): boolean => receiver_id === lockups;
}

/** Finds what the user has asked for: all that the relayer hasn't added for itself. */
export function findsPurpose(state: RootState, type?: MetaTransactionEntityType) {
  const isAddedClaim = findsAddedClaim(state, type);
  const { paysFee } = getDeserialization(state);
  return (transaction: QuoteTransaction): boolean => !isAddedClaim(transaction) && !paysFee(transaction);
}

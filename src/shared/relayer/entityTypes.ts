import type { Units } from 'src/utils/decimal';
import type { Id } from 'src/utils/ids';
import type { QuoteTransaction } from './metaApi';

/** What the relayer can run. */
export const META_TRANSACTION_ENTITY_TYPES = [
  'custom_transaction_sequence',
  'steps_claim',
  'jars_stake',
  'jars_claim_total',
  'jars_restake',
  'jars_restake_all',
  'jars_withdraw',
  'jars_withdraw_all_and_stake',
  'reward_offer_opt_in_payment',
  'reward_purchase',
  'poll_answer',
  'claim_all',
  'ai_question',
  'tge_lockup_claim',
  'nep141_transfer',
  'multichain/evm/transfer_request',
  'multichain/evm/erc20_transfer_request',
  'multichain/chain_key_token_setup',
  'token_reward_claim_payment',
  'roziv_wallet_selector_linking_request',
  'remove_magic_key',
  'add_seed_phrase',
  'remove_seed_phrase',
] as const;
export type MetaTransactionEntityType = (typeof META_TRANSACTION_ENTITY_TYPES)[number];

/** What each operation takes beside its type. */
interface EntityFields {
  custom_transaction_sequence: { transactions: QuoteTransaction[] };
  steps_claim: object;
  jars_stake: NewJar;
  jars_claim_total: object;
  jars_restake: { jar_id: number };
  jars_restake_all: object;
  jars_withdraw: { jar_id: number };
  jars_withdraw_all_and_stake: NewJar;
  reward_offer_opt_in_payment: { id: string };
  reward_purchase: { id: string };
  poll_answer: { poll_option_id: Id };
  claim_all: { claim_contract_claimable_amount: Units; jars_contract_claimable_amount: Units };
  ai_question: { id: string };
  tge_lockup_claim: { tge_lockup_claimable_amount: Units };
  nep141_transfer: {
    /** The token's contract. */
    receiver_id: string;
    nep141_receiver_id: string;
    nep141_amount: Units;
    nep141_memo?: string;
    /** The receiver has yet to be registered with the token. */
    storage_deposit?: boolean;
  };
  'multichain/evm/transfer_request': MadeByServer & { to: string; value: Units };
  'multichain/evm/erc20_transfer_request': MadeByServer & {
    /** The token's contract. */
    to: string;
    erc20_transfer_to: string;
    erc20_transfer_value: Units;
  };
  'multichain/chain_key_token_setup': object;
  token_reward_claim_payment: { id: string };
  roziv_wallet_selector_linking_request: { id: string };
  remove_magic_key: { kind: string; public_key: string };
  add_seed_phrase: { public_key: string };
  remove_seed_phrase: { public_key: string };
}

interface NewJar {
  /** The server's id, not the contract's. */
  product_id: Id;
  amount: Units;
}

interface MadeByServer {
  /** Given by the server, with its answer to the first quote. */
  id?: string;
  network_id: string;
}

/** One operation to quote and run: any, or one of the named types. */
export type Entity<Type extends MetaTransactionEntityType = MetaTransactionEntityType> = {
  [Each in Type]: { type: Each } & EntityFields[Each];
}[Type];

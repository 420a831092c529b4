import { encodeTransaction, type Action, type SignedTransaction } from 'near-api-js';
import { keyFor, nonceLimit } from './accessKeys';
import { TERA } from './contract';
import { CONVERSION_GAS, depositOf, GAS_PRICE, prepaidGas } from './costs';
import { InvalidTransaction } from './failures';
import { isSignedBy, keyText } from './signatures';
import { missingForStorage, type ChainState } from './state';
import { sum } from './sum';

const MOST_GAS = 300n * TERA;
const KNOWN_ACTIONS = [
  'createAccount',
  'functionCall',
  'transfer',
  'addKey',
  'deleteKey',
  'signedDelegate',
] as const;

function checkActions(actions: Action[]): void {
  const refuse = (reason: unknown) => {
    throw new InvalidTransaction({ ActionsValidation: reason });
  };
  for (const action of actions) {
    // Nobody who uses this chain deploys code, stakes or deletes accounts.
    if (!KNOWN_ACTIONS.some((kind) => action[kind])) {
      refuse({ UnsupportedProtocolFeature: { protocol_feature: Object.keys(action)[0], version: 0 } });
    }
    if (action.functionCall?.gas === 0n) refuse('FunctionCallZeroAttachedGas');
    if (action.signedDelegate) checkActions(action.signedDelegate.delegateAction.actions);
  }
  const total = sum(actions.map(({ functionCall }) => functionCall?.gas ?? 0n));
  if (total > MOST_GAS) {
    refuse({ TotalPrepaidGasExceeded: { total_prepaid_gas: Number(total), limit: Number(MOST_GAS) } });
  }
}

/**
 * Lets a transaction into a block, or refuses it as nodes do. The signer pays its deposits and all of its gas in
 * advance, and the nonce is used up.
 */
export function admit(
  { transaction, signature }: SignedTransaction,
  state: ChainState,
  height: number,
): void {
  const { signerId, receiverId, publicKey, nonce, actions } = transaction;
  const isSigned = isSignedBy(publicKey, encodeTransaction(transaction), signature);
  if (!isSigned) throw new InvalidTransaction('InvalidSignature');
  checkActions(actions);

  const signer = state.get(signerId);
  if (!signer) throw new InvalidTransaction({ SignerDoesNotExist: { signer_id: signerId } });
  const { key, refusal } = keyFor(signer, signerId, publicKey, receiverId, actions);
  if (refusal !== undefined) throw new InvalidTransaction({ InvalidAccessKeyError: refusal });
  if (nonce <= key.nonce) {
    throw new InvalidTransaction({ InvalidNonce: { tx_nonce: Number(nonce), ak_nonce: Number(key.nonce) } });
  }
  if (nonce >= nonceLimit(height)) {
    const upperBound = Number(nonceLimit(height));
    throw new InvalidTransaction({ NonceTooLarge: { tx_nonce: Number(nonce), upper_bound: upperBound } });
  }

  const gasCost = (CONVERSION_GAS + prepaidGas(actions)) * GAS_PRICE;
  const cost = gasCost + depositOf(actions);
  if (signer.amount < cost) {
    throw new InvalidTransaction({
      NotEnoughBalance: { signer_id: signerId, balance: String(signer.amount), cost: String(cost) },
    });
  }
  signer.amount -= cost;
  const missing = missingForStorage(signer);
  if (missing > 0n) {
    throw new InvalidTransaction({ LackBalanceForState: { signer_id: signerId, amount: String(missing) } });
  }

  const { permission } = key;
  if (permission !== 'FullAccess' && permission.allowance !== null) {
    const { allowance } = permission;
    if (allowance < gasCost) {
      const details = { account_id: signerId, public_key: keyText(publicKey), allowance: String(allowance) };
      throw new InvalidTransaction({
        InvalidAccessKeyError: { NotEnoughAllowance: { ...details, cost: String(gasCost) } },
      });
    }
    permission.allowance -= gasCost;
  }
  key.nonce = nonce;
}

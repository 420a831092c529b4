/*
 * Turns the serialized actions of a quote into the loosely typed form that a web app's request
 * has, so that `readAction` can read both alike. Each text is deserialized by the chain client,
 * and the field that is set on the result decides the `type` and `params`. The client is loaded
 * once per call and handed down, as it is imported above for its types only.
 */
import type { Action } from 'near-api-js';
import { decodeText } from 'src/shared/relayer/deserialization';
import type { QuoteTransaction } from 'src/shared/relayer/metaApi';
import type { RequestedAction, RequestedTransaction } from './instructions';

/** Arguments that are no JSON show as none: only contracts that nobody knows here take such. */
function readArgs(bytes: ArrayLike<number>): unknown {
  // Valid JSON that is no object, such as `[1]`, passes through unchanged, and `readAction` then
  // throws on it.
  try {
    return JSON.parse(decodeText(Uint8Array.from(bytes)) || '{}');
  } catch {
    return {};
  }
}

type Client = typeof import('src/shared/chain/client');

function toRequestedAction({ PublicKey }: Client, action: Action): RequestedAction {
  const { functionCall, transfer, stake, addKey, deleteKey, deleteAccount, deployContract } = action;
  // Keys that were read from Borsh are plain records.
  const keyText = (key: Parameters<Client['PublicKey']['from']>[0]) => PublicKey.from(key).toString();
  if (functionCall) {
    const { methodName, args, gas, deposit } = functionCall;
    // Amounts become decimal texts because `readUnits` takes strings and numbers, but no bigint.
    const params = { methodName, args: readArgs(args), gas: String(gas), deposit: String(deposit) };
    return { type: 'FunctionCall', params };
  }
  if (transfer) return { type: 'Transfer', params: { deposit: String(transfer.deposit) } };
  if (stake) {
    return { type: 'Stake', params: { stake: String(stake.stake), publicKey: keyText(stake.publicKey) } };
  }
  if (addKey) {
    const { functionCall: limits } = addKey.accessKey.permission;
    // An absent allowance has to stay undefined, which `readPermission` leaves out;
    // `String(undefined)` would give a text that it refuses.
    const permission = limits
      ? {
          receiverId: limits.receiverId,
          methodNames: limits.methodNames,
          allowance: limits.allowance?.toString(),
        }
      : 'FullAccess';
    return { type: 'AddKey', params: { publicKey: keyText(addKey.publicKey), accessKey: { permission } } };
  }
  if (deleteKey) return { type: 'DeleteKey', params: { publicKey: keyText(deleteKey.publicKey) } };
  if (deleteAccount) return { type: 'DeleteAccount', params: { beneficiaryId: deleteAccount.beneficiaryId } };
  if (deployContract) return { type: 'DeployContract', params: { code: [...deployContract.code] } };
  // With no known field set the type is undefined, and `readAction` throws on it, so such an
  // action isn't silently dropped.
  return { type: action.createAccount ? 'CreateAccount' : undefined };
}

/** What a quote would do, in the form in which web apps ask for it. */
export async function readQuotedTransactions(
  transactions: readonly QuoteTransaction[],
): Promise<RequestedTransaction[]> {
  const client = await import('src/shared/chain/client');
  return transactions.map(({ receiver_id, actions }) => ({
    receiverId: receiver_id,
    actions: actions.map((text) => toRequestedAction(client, client.deserializeNearAction(text))),
  }));
}

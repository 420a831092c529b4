import type { AccessKey as NewAccessKey, Action, PublicKey } from 'near-api-js';
import type { Reason } from './failures';
import { keyText } from './signatures';
import type { AccessKey, AccessKeyPermission, ChainAccount } from './state';

/** A new key starts behind its block, so that what an earlier key of the same text signed can't run again. */
export const firstNonce = (height: number): bigint => BigInt(height - 1) * 1_000_000n;

/** No nonce may run further ahead. */
export const nonceLimit = (height: number): bigint => BigInt(height) * 1_000_000n;

/** What a key that is being added will be allowed to do. */
export function permissionOf({ permission: { functionCall } }: NewAccessKey): AccessKeyPermission {
  if (!functionCall) return 'FullAccess';
  const { allowance, receiverId, methodNames } = functionCall;
  return { allowance: allowance ?? null, receiverId, methodNames };
}

/** Finds the key that signed these actions, or says why it may not sign them. */
export function keyFor(
  account: ChainAccount,
  accountId: string,
  publicKey: PublicKey,
  receiverId: string,
  actions: Action[],
): { key: AccessKey; refusal?: undefined } | { key?: undefined; refusal: Reason } {
  const text = keyText(publicKey);
  const key = account.keys.get(text);
  if (!key) return { refusal: { AccessKeyNotFound: { account_id: accountId, public_key: text } } };

  const { permission } = key;
  if (permission === 'FullAccess') return { key };

  const call = actions.length === 1 ? actions[0]?.functionCall : undefined;
  if (!call) return { refusal: 'RequiresFullAccess' };
  if (call.deposit > 0n) return { refusal: 'DepositWithFunctionCall' };
  if (permission.receiverId !== receiverId) {
    return { refusal: { ReceiverMismatch: { tx_receiver: receiverId, ak_receiver: permission.receiverId } } };
  }
  if (permission.methodNames.length > 0 && !permission.methodNames.includes(call.methodName)) {
    return { refusal: { MethodNameMismatch: { method_name: call.methodName } } };
  }
  return { key };
}

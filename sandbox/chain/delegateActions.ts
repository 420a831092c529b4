import { encodeDelegateAction, type SignedDelegate } from 'near-api-js';
import { keyFor, nonceLimit } from './accessKeys';
import { ActionFailure } from './failures';
import { isSignedBy } from './signatures';
import type { ChainAccount } from './state';

/**
 * Checks a delegate action as the chain does before it runs it in its sender's name, and uses up its nonce. To find
 * out only whether it would pass, give a copy of the account.
 */
export function admitDelegateAction(
  { delegateAction, signature }: SignedDelegate,
  account: ChainAccount,
  accountId: string,
  height: number,
): void {
  const { senderId, receiverId, actions, nonce, maxBlockHeight, publicKey } = delegateAction;
  if (!isSignedBy(publicKey, encodeDelegateAction(delegateAction), signature)) {
    throw new ActionFailure('DelegateActionInvalidSignature');
  }
  if (senderId !== accountId) {
    throw new ActionFailure({
      DelegateActionSenderDoesNotMatchTxReceiver: { sender_id: senderId, receiver_id: accountId },
    });
  }
  if (BigInt(height) > maxBlockHeight) throw new ActionFailure('DelegateActionExpired');

  const { key, refusal } = keyFor(account, accountId, publicKey, receiverId, actions);
  if (refusal !== undefined) throw new ActionFailure({ DelegateActionAccessKeyError: refusal });
  if (nonce <= key.nonce) {
    throw new ActionFailure({
      DelegateActionInvalidNonce: { delegate_nonce: Number(nonce), ak_nonce: Number(key.nonce) },
    });
  }
  if (nonce >= nonceLimit(height)) {
    throw new ActionFailure({
      DelegateActionNonceTooLarge: { delegate_nonce: Number(nonce), upper_bound: Number(nonceLimit(height)) },
    });
  }
  key.nonce = nonce;
}

import type { SignedDelegate } from 'near-api-js';
import { keyText } from '../chain/signatures';
import { Refusal } from '../server/endpoint';

/** The key that a signed action adds to its sender's own account. Any other action is refused. */
export function keyAddedBy({ delegateAction: { senderId, receiverId, actions } }: SignedDelegate): string {
  const addKey = actions.length === 1 ? actions[0]?.addKey : undefined;
  if (!addKey || receiverId !== senderId) {
    throw new Refusal(422, 'invalid_delegate_action', 'The action must add one key to its own account');
  }
  return keyText(addKey.publicKey);
}

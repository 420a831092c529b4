import type { WalletStore } from 'src/shared/store/hooks';
import { hasAccessKey } from './accessKeys';
import { isMagicKey, type AuthenticationMethod } from './securityApi';
import { getUnreportedPublicKey } from './securitySelectors';

const getKey = ({ public_key, recovery_public_key }: AuthenticationMethod) =>
  public_key ?? recovery_public_key;

/**
 * Fails unless one of the others opens the account once the removed method's key is deleted: the server's list may
 * still name a method whose key has left the chain. A phrase that names no key is believed.
 */
export async function ensureOtherWayIn(
  { dispatch, getState }: WalletStore,
  removed: AuthenticationMethod,
  others: AuthenticationMethod[],
): Promise<void> {
  // Two Magic Keys may be one key.
  if (others.some((other) => !getKey(other) && !(isMagicKey(other) && isMagicKey(removed)))) return;
  for (const key of [getUnreportedPublicKey(getState()), ...others.map(getKey)]) {
    if (key && key !== getKey(removed) && (await dispatch(hasAccessKey(key)).unwrap())) return;
  }
  throw new Error('Can not remove single auth method');
}

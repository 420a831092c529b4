import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { oneAtATime } from 'src/utils/oneAtATime';
import { hasAccessKey, removeKey } from './accessKeys';
import { ensureOtherWayIn } from './otherWayIn';
import { isMagicKey, securityApi, type AuthenticationMethod } from './securityApi';
import { getAuthMethods } from './securitySelectors';
import { securityActions } from './securitySlice';

const inOrder = oneAtATime();

/** Takes a Magic Key off the chain, then off the server's list. It is hidden meanwhile, and waits for other removals. */
export async function removeSocialRecovery(store: WalletStore, method: AuthenticationMethod): Promise<void> {
  const { dispatch, getState } = store;
  const session = watchSession(store);
  const toggleHidden = () => dispatch(securityActions.toggleHiddenAuthenticationMethod(method.id));

  const remove = async () => {
    session.ensureCurrent();
    if (method.type === 'seed_phrase') throw new Error('Can not remove seed phrase');
    const others = (getAuthMethods(getState()).data ?? []).filter(({ id }) => id !== method.id);
    if (others.length === 0) throw new Error('Can not remove single auth method');

    const key = method.recovery_public_key;
    // Two sign-ins of one person may share their key.
    const isOwnKey = others
      .filter(isMagicKey)
      .every(({ recovery_public_key: otherKey }) => otherKey && otherKey !== key);
    if (key && isOwnKey && (await dispatch(hasAccessKey(key)).unwrap())) {
      await ensureOtherWayIn(store, method, others);
      session.ensureCurrent();
      await dispatch(removeKey(key)).unwrap();
    }
    session.ensureCurrent();
    await dispatch(securityApi.endpoints.deleteAuthMethod.initiate(method.id!)).unwrap();
  };

  toggleHidden();
  try {
    await inOrder(remove);
  } finally {
    if (session.isCurrent()) toggleHidden();
  }
}

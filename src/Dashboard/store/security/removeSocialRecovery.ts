import { inTime } from 'src/shared/chain/patience';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { oneAtATime } from 'src/utils/oneAtATime';
import { isKeyGone, removeKey } from './accessKeys';
import { ensureOtherWayIn } from './otherWayIn';
import {
  changeMethods,
  isMagicKey,
  reloadMethods,
  securityApi,
  type AuthenticationMethod,
} from './securityApi';
import { getAuthMethods } from './securitySelectors';
import { securityActions } from './securitySlice';

const inOrder = oneAtATime();

const deleteRecord = (store: WalletStore, { id }: AuthenticationMethod) =>
  changeMethods(
    store,
    () => store.dispatch(securityApi.endpoints.deleteAuthMethod.initiate(id!)).unwrap(),
    (list) => list.every((listed) => listed.id !== id),
  );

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
    if (key && isOwnKey && !(await dispatch(isKeyGone(key)).unwrap())) {
      await ensureOtherWayIn(store, method, others);
      session.ensureCurrent();
      await dispatch(removeKey(key)).unwrap();
    }
    session.ensureCurrent();
    await deleteRecord(store, method);
  };

  toggleHidden();
  try {
    await inOrder(remove);
  } finally {
    if (session.isCurrent()) toggleHidden();
  }
}

/** Ends a removal that the app's end has cut off: the server still lists a Magic Key whose key has left the chain. */
export async function finishRemoval(store: WalletStore): Promise<void> {
  const { dispatch } = store;
  const session = watchSession(store);
  const list = await inTime(dispatch(reloadMethods()).unwrap());
  for (const method of list.filter(isMagicKey)) {
    const key = method.recovery_public_key;
    if (!key || !(await dispatch(isKeyGone(key)).unwrap())) continue;
    session.ensureCurrent();
    await deleteRecord(store, method);
  }
}

import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { oneAtATime } from 'src/utils/oneAtATime';
import { hasAccessKey, removeKey } from './accessKeys';
import { isMagicKey, securityApi, type AuthenticationMethod } from './securityApi';
import { getAuthMethods, getUnreportedPublicKey } from './securitySelectors';
import { securityActions } from './securitySlice';

const inOrder = oneAtATime();

/** The server's list may still name a method whose key has left the chain. One that names no key is believed. */
async function opensAccount(
  { dispatch, getState }: WalletStore,
  methods: AuthenticationMethod[],
): Promise<boolean> {
  if (getUnreportedPublicKey(getState())) return true;
  for (const { public_key, recovery_public_key } of methods) {
    const key = public_key ?? recovery_public_key;
    if (!key || (await dispatch(hasAccessKey(key)).unwrap())) return true;
  }
  return false;
}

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
      if (!(await opensAccount(store, others))) throw new Error('Can not remove single auth method');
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

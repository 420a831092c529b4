import type { WalletStore } from '../hooks';
import { getSession } from './sessionSelectors';

/** For work in several steps: tells whether the session in which it began is still the app's. */
export function watchSession({ getState }: Pick<WalletStore, 'getState'>) {
  const getToken = () => getSession(getState())?.authentication_token;
  const token = getToken();
  const isCurrent = () => token !== undefined && getToken() === token;
  return {
    isCurrent,
    /** Call it before a step that must not touch the next user's account or secrets. */
    ensureCurrent() {
      if (!isCurrent()) throw new Error('The user has logged out');
    },
  };
}

import type { RootState } from 'src/App/store/rootReducer';
import { useAppSelector } from 'src/shared/store/hooks';
import { getSession } from 'src/shared/store/session/sessionSelectors';

export function getIsSignedIn(state: RootState): boolean {
  const session = getSession(state);
  return session?.authentication_token !== undefined && session.account_id !== undefined;
}

/** The one test of whether a user is signed in. */
export const useSignedIn = () => useAppSelector(getIsSignedIn);

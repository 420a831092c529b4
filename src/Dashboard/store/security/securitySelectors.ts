import type { RootState } from 'src/App/store/rootReducer';
import { securityApi, type AuthenticationMethod } from './securityApi';

/** The cache's entry: the list, and how its request stands. */
export const getAuthMethods = securityApi.endpoints.getAuthMethods.select();

/** Stays true while the list is read again. */
export const getAuthMethodsSuccessfullyLoaded = (state: RootState) => Boolean(getAuthMethods(state).data);

/** Neither yes nor no while there is no list. */
const getIsSecuredWith = (kind: AuthenticationMethod['type']) => (state: RootState) =>
  getAuthMethods(state).data?.some(({ type }) => type === kind);

export const getIsSecuredWithApple = getIsSecuredWith('apple');
export const getIsSecuredWithGoogle = getIsSecuredWith('google');

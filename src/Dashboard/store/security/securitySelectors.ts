import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { getMethodKey, isMagicKey, securityApi, type AuthenticationMethod } from './securityApi';

export const getAddingSocialRecoveryState = (state: RootState) => state.security.addingSocialRecoveryState;
export const getCanCloseAddingSocialRecovery = (state: RootState) =>
  getAddingSocialRecoveryState(state) === 'default';
export const getAddingSocialRecoveryErrorMessage = (state: RootState) => state.security.errorMessage;
export const getAddingSocialRecoveryMethod = (state: RootState) => state.security.method;
export const getHiddenAuthenticationMethodsIds = (state: RootState) =>
  state.security.hiddenAuthenticationMethodsIds;
export const getUnreportedPublicKey = (state: RootState) => state.security.unreportedPublicKey;
export const getUntoldPublicKey = (state: RootState) => state.security.untoldPublicKey;

/** The cache's entry: the list, and how its request stands. */
export const getAuthMethods = securityApi.endpoints.getAuthMethods.select();

/** An empty answer tells nothing of how the wallet is opened. */
const getList = (state: RootState) => getAuthMethods(state).data ?? undefined;

/** Stays true while the list is read again. */
export const getAuthMethodsSuccessfullyLoaded = (state: RootState) => Boolean(getList(state));

/** Neither yes nor no while there is no list. */
const getIsSecuredWith = (kind: AuthenticationMethod['type']) => (state: RootState) =>
  getList(state)?.some(({ type }) => type === kind);

export const getIsSecuredWithApple = getIsSecuredWith('apple');
export const getIsSecuredWithGoogle = getIsSecuredWith('google');
export const getHasMagicKey = (state: RootState) => Boolean(getList(state)?.some(isMagicKey));

/** False once the phrase was replaced, even while the server's list still names the old one. */
export const getIsSecuredWithOriginalSeedPhrase = (state: RootState) =>
  !getUnreportedPublicKey(state) &&
  getList(state)?.some(({ type, original }) => type === 'seed_phrase' && original);

export const getSeedPhraseMethods = createSelector(getList, (list = []) =>
  list.filter(({ type }) => type === 'seed_phrase'),
);

/** The key of the account's only phrase: nothing when it has none, or several. */
export function getPublicKeyForSeedPhrase(state: RootState): string | undefined {
  const [phrase, ...others] = getSeedPhraseMethods(state);
  return phrase && others.length === 0 ? (getUnreportedPublicKey(state) ?? phrase.public_key) : undefined;
}

/** What the account keeps without this method, once all removals under way have ended. */
export const getOtherMethods = (state: RootState, method: AuthenticationMethod) =>
  (getList(state) ?? []).filter(
    (other) =>
      getMethodKey(other) !== getMethodKey(method) &&
      !getHiddenAuthenticationMethodsIds(state).includes(other.id),
  );

export const getHasOtherMethod = (state: RootState, method: AuthenticationMethod) =>
  getOtherMethods(state, method).length > 0;

/** Two sign-ins of one person may share their key. Deleting it would end both. */
export const getIsKeyShared = (state: RootState, method: AuthenticationMethod) =>
  Boolean(method.recovery_public_key) &&
  getOtherMethods(state, method).some((other) => other.recovery_public_key === method.recovery_public_key);

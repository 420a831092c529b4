import type { RootState } from 'src/App/store/rootReducer';

const NO_PROVIDERS: string[] = [];

export const getIsSocialSignInPreparing = (state: RootState) =>
  state.authentication.socialSignInState === 'preparing';
export const getIsSocialSignInConfirming = (state: RootState) =>
  state.authentication.socialSignInState === 'confirming';
export const getIsSocialSignInAccountAlreadyExists = (state: RootState) =>
  state.authentication.socialSignInState === 'account_already_exists';
export const getSelectedLoginOption = (state: RootState) =>
  state.authentication.selectedLoginOption ?? 'unknown';
export const getHasUserSelectedLoginOption = (state: RootState) =>
  state.authentication.hasUserSelectedLoginOption;
export const getIsKeyAddedToChain = (state: RootState) => state.authentication.isKeyAddedToChain;
export const getPendingAddKeyId = (state: RootState) => state.authentication.pendingAddKeyId;
export const getHasFastAuthRecovery = (state: RootState) => state.authentication.hasFastAuthRecovery;
export const getClaimedOidcTokenMeta = (state: RootState) => state.authentication.claimedOidcTokenMeta;
export const getHasOriginalSeedPhrase = (state: RootState) => state.authentication.hasOriginalSeedPhrase;
export const getUserSocialAuthProviders = (state: RootState) =>
  state.authentication.userSocialAuthProviders ?? NO_PROVIDERS;
export const getSelectedSocialAuthProvider = (state: RootState) =>
  state.authentication.selectedSocialAuthProvider;
export const getRecoveryPublicKey = (state: RootState) => state.authentication.recoveryPublicKey;

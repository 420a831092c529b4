import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { authenticationApi, type AuthenticationProvider } from 'src/shared/api/authenticationApi';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';

/** How far a Google or Apple sign-in has got. */
export type SocialSignInState =
  'default' | 'validating' | 'preparing' | 'confirming' | 'account_already_exists';
export type LoginOption = 'ravovozod_username' | 'seed_phrase' | 'private_key' | 'unknown';

export interface AuthenticationState {
  socialSignInState: SocialSignInState;
  /** The session was opened through a social sign-in, whose key the signing service recovers. */
  hasFastAuthRecovery: boolean;
  recoveryPublicKey?: string;
  /** Whether the device's own key is an access key of the account on chain; absent: not known. */
  isKeyAddedToChain?: boolean;
  /** The request to add the device key that the server still carries out. */
  pendingAddKeyId?: string;
  /** The identity token last claimed with the signing service, as its hash, and the key it was claimed for. */
  claimedOidcTokenMeta?: { hash: string; publicKey: string };
  email?: string;
  hasVazCreateAccountFeature: boolean;
  userSocialAuthProviders?: string[];
  selectedSocialAuthProvider?: string;
  selectedLoginOption?: LoginOption;
  hasUserSelectedLoginOption?: boolean;
  hasOriginalSeedPhrase: boolean;
}

const initialState: AuthenticationState = {
  socialSignInState: 'default',
  hasFastAuthRecovery: false,
  hasOriginalSeedPhrase: false,
  hasVazCreateAccountFeature: false,
};

const { authenticate, getAccountByToken } = authenticationApi.endpoints;

const slice = createSlice({
  name: 'authentication',
  initialState,
  reducers: {
    updateSocialSignInState(state, action: PayloadAction<SocialSignInState>) {
      state.socialSignInState = action.payload;
    },
    authenticatedWithKey(state) {
      state.isKeyAddedToChain = true;
      // A sign-in with Google or Apple that was cut off has left these, perhaps of another account.
      state.hasFastAuthRecovery = false;
      delete state.recoveryPublicKey;
    },
    authenticatedWithFastAuthRecovery(state, action: PayloadAction<{ recoveryPublicKey: string }>) {
      state.recoveryPublicKey = action.payload.recoveryPublicKey;
      state.hasFastAuthRecovery = true;
      state.isKeyAddedToChain = false;
    },
    /** The signing service signs with the key of whoever has signed in last with Google or Apple, also for a Magic Key. */
    updateRecoveryPublicKey(state, action: PayloadAction<string>) {
      if (state.hasFastAuthRecovery) state.recoveryPublicKey = action.payload;
    },
    setSelectedLoginOption(
      state,
      action: PayloadAction<{ option: LoginOption; isSelectedByUser?: boolean }>,
    ) {
      state.selectedLoginOption = action.payload.option;
      state.hasUserSelectedLoginOption = action.payload.isSelectedByUser ?? false;
    },
    updateAuthenticationEmail(state, action: PayloadAction<string>) {
      state.email = action.payload;
    },
    updateIsKeyAddedToChain(state, action: PayloadAction<boolean>) {
      state.isKeyAddedToChain = action.payload;
      if (action.payload) delete state.pendingAddKeyId;
    },
    updateClaimedOidcTokenMeta(state, action: PayloadAction<{ tokenHash: string; publicKey: string }>) {
      const { tokenHash: hash, publicKey } = action.payload;
      state.claimedOidcTokenMeta = { hash, publicKey };
    },
    updatePendingAddKeyId(state, action: PayloadAction<string | undefined>) {
      state.pendingAddKeyId = action.payload;
    },
    updateHasVazCreateAccountFeature(state, action: PayloadAction<boolean>) {
      state.hasVazCreateAccountFeature = action.payload;
    },
    updateUserSocialAuthProviders(
      state,
      action: PayloadAction<{ providers: AuthenticationProvider[]; selectedProvider: string }>,
    ) {
      state.userSocialAuthProviders = action.payload.providers.map(({ kind }) => kind);
      state.selectedSocialAuthProvider = action.payload.selectedProvider;
    },
    reset: () => initialState,
  },
  extraReducers: (builder) =>
    builder
      // The next sign-in still knows the user's providers and the token that was claimed last.
      .addCase(systemActions.resetState, ({ email, claimedOidcTokenMeta, userSocialAuthProviders }) => ({
        ...initialState,
        email,
        claimedOidcTokenMeta,
        userSocialAuthProviders,
      }))
      .addMatcher(authenticate.matchFulfilled, (state, { meta }) => {
        const provider = state.selectedSocialAuthProvider;
        if (!meta.arg.originalArgs.signed_delegate_action || !provider) return;
        state.userSocialAuthProviders = [...new Set([...(state.userSocialAuthProviders ?? []), provider])];
      })
      .addMatcher(authenticate.matchRejected, (state) => {
        delete state.recoveryPublicKey;
        delete state.isKeyAddedToChain;
        state.hasFastAuthRecovery = false;
      })
      .addMatcher(getAccountByToken.matchFulfilled, (state, { payload }) => {
        state.hasOriginalSeedPhrase = payload.account_original_seed_phrase_active;
      }),
});

export const authenticationActions = slice.actions;
export const authenticationReducer = persistSlice<AuthenticationState>(
  {
    key: 'authentication',
    version: 1,
    whitelist: [
      'email',
      'hasFastAuthRecovery',
      'recoveryPublicKey',
      'isKeyAddedToChain',
      'pendingAddKeyId',
      'claimedOidcTokenMeta',
      'hasVazCreateAccountFeature',
      'userSocialAuthProviders',
    ],
  },
  slice.reducer,
);

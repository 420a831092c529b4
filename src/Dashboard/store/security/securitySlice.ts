import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SocialProvider } from 'platform/identityProvider/types';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { securityApi, type AuthenticationMethod } from './securityApi';

type AddingState = 'default' | 'activating' | 'enabled' | 'failed';
type MethodId = AuthenticationMethod['id'];

export interface SecurityState {
  /** How far the addition of a Magic Key has come. */
  addingSocialRecoveryState: AddingState;
  /** Why the last addition has failed. */
  errorMessage?: string;
  /** The provider of the last addition. Absent where only another sign-in can help. */
  method?: SocialProvider;
  /** The methods that are being removed. */
  hiddenAuthenticationMethodsIds: MethodId[];
  /** The key of a phrase that has replaced the old one, until the server has taken it. */
  unreportedPublicKey?: string;
  /** The same key, until the user has confirmed that the new phrase counts. */
  untoldPublicKey?: string;
}

const initialState: SecurityState = {
  addingSocialRecoveryState: 'default',
  hiddenAuthenticationMethodsIds: [],
};

const slice = createSlice({
  name: 'security',
  initialState,
  reducers: {
    updateAddingSocialRecoveryState(
      state,
      { payload }: PayloadAction<{ state: AddingState; method?: SocialProvider; errorMessage?: string }>,
    ) {
      state.addingSocialRecoveryState = payload.state;
      if ('method' in payload) state.method = payload.method;
      if (payload.errorMessage) state.errorMessage = payload.errorMessage;
    },
    toggleHiddenAuthenticationMethod(
      { hiddenAuthenticationMethodsIds: ids },
      { payload: id }: PayloadAction<MethodId>,
    ) {
      if (ids.includes(id)) ids.splice(ids.indexOf(id), 1);
      else ids.push(id);
    },
    phraseReplaced(state, { payload: publicKey }: PayloadAction<string>) {
      state.unreportedPublicKey = publicKey;
      state.untoldPublicKey = publicKey;
    },
    serverTold(state, { payload: publicKey }: PayloadAction<string>) {
      if (state.unreportedPublicKey === publicKey) state.unreportedPublicKey = undefined;
    },
    userTold(state) {
      state.untoldPublicKey = undefined;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addMatcher(securityApi.endpoints.addAuthMethod.matchFulfilled, (state, { meta }) => {
        if (meta.arg.originalArgs.kind !== 'seed_phrase') state.addingSocialRecoveryState = 'enabled';
      }),
});

export const securityActions = slice.actions;
export const securityReducer = persistSlice<SecurityState>(
  { key: 'security', version: 1, whitelist: ['unreportedPublicKey', 'untoldPublicKey'] },
  slice.reducer,
);

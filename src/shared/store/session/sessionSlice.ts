import { createSlice } from '@reduxjs/toolkit';
import { authenticationApi } from 'src/shared/api/authenticationApi';
import type { NetworkId } from 'src/shared/chain/keyStores';
import { persistSlice, type Stored } from '../persistence';
import { systemActions } from '../system/systemSlice';

export interface Session {
  authentication_token: string;
  account_id: string;
  public_key: string;
  network: NetworkId;
}

export interface SessionState {
  /** Absent while signed out. */
  session?: Session;
}

const initialState: SessionState = {};

const slice = createSlice({
  name: 'session',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addMatcher(authenticationApi.endpoints.authenticate.matchFulfilled, (_, { payload: { data } }) => {
        const { authentication_token, account_id, public_key, network } = data;
        return { session: { authentication_token, account_id, public_key, network } };
      }),
});

export const sessionReducer = persistSlice<SessionState>(
  {
    key: 'session',
    version: 2,
    // The first version stored the session itself.
    migrations: { 2: ({ _persist, ...session }: Stored<Session>) => ({ session, _persist }) },
  },
  slice.reducer,
);

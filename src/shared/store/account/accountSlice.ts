/*
 * Holds the account record with a few facts around it, and keeps them all on the device. The
 * record comes from sign-in and from account fetches, each replacing it whole, so local edits such
 * as a connection or a removed minting pause last until the next one. A reset brings back the
 * initial state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { appApi, type AccountPreviewType, type AccountRecord } from 'src/shared/api/appApi';
import { authenticationApi, withoutToken } from 'src/shared/api/authenticationApi';
import { persistSlice, type Stored } from '../persistence';
import { systemActions } from '../system/systemSlice';
import { setMintingPausesAcknowledge } from './setMintingPausesAcknowledge';

export interface AccountState {
  /** As the server last sent it. */
  account?: AccountRecord;
  /** Whether the server has something new, by section. */
  newItems: Partial<Record<AccountPreviewType, boolean>>;
  showRavovozodConnected: boolean;
  /** The companion app's user id, taken from a link. */
  externalVazId?: string;
}

const initialState: AccountState = { newItems: {}, showRavovozodConnected: false };

const slice = createSlice({
  name: 'account',
  initialState,
  reducers: {
    /** The companion app reported the connection: it counts until the account is fetched again. */
    setRavovozodConnected({ account }) {
      // With no record there is nothing to attach the user to, so the report is dropped.
      if (!account?.username) return;
      account.ravovozod_user = { id: '', username: account.username, minting_delay_notice: false };
    },
    updateShowRavovozodConnected(state, action: PayloadAction<boolean>) {
      state.showRavovozodConnected = action.payload;
    },
    setExternalVazId(state, action: PayloadAction<string>) {
      state.externalVazId = action.payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(setMintingPausesAcknowledge.fulfilled, (state) => {
        // The optional chain makes this do nothing when the record or its user is absent.
        delete state.account?.ravovozod_user?.minting_pause;
      })
      .addMatcher(authenticationApi.endpoints.authenticate.matchFulfilled, (state, { payload }) => {
        // No whitelist limits what `persistSlice` saves here, so whatever is stored in this field
        // also reaches the disk.
        state.account = withoutToken(payload.data);
      })
      .addMatcher(appApi.endpoints.getAccount.matchFulfilled, (state, { payload }) => {
        // An empty answer leaves the known record in place.
        if (payload) state.account = payload;
      })
      .addMatcher(appApi.endpoints.getAccountPreviews.matchFulfilled, (state, { payload }) => {
        // Sections that the answer doesn't name keep their mark.
        for (const { type, is_different } of payload) state.newItems[type] = is_different;
      })
      .addMatcher(appApi.endpoints.setAccountPreviews.matchFulfilled, (state, { meta }) => {
        // The sections come from the request's own argument, not from the answer.
        for (const type of meta.arg.originalArgs) state.newItems[type] = false;
      }),
});

export const accountActions = slice.actions;

export const accountReducer = persistSlice<AccountState>(
  {
    key: 'account',
    version: 2,
    // The first version stored the account record itself.
    migrations: {
      // A stored `{ account_id: 'ann.near', _persist }` becomes `{ newItems: {},
      // showRavovozodConnected: false, account: { account_id: 'ann.near' }, _persist }`.
      // `_persist` is taken out first so that it stays at the top and not inside the record.
      2: ({ _persist, ...account }: Stored<AccountRecord>) => ({ ...initialState, account, _persist }),
    },
  },
  slice.reducer,
);

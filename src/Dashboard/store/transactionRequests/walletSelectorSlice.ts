/*
 * Holds one pending request in the store: setData puts in its id and the requester's name
 * together, the two selectors hand them out, and clearData or a reset of the whole state removes
 * both.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { systemActions } from 'src/shared/store/system/systemSlice';

/** A web app's request that the wallet server knows by its id. A restart forgets it. */
export interface WalletSelectorState {
  hashId?: string;
  requesterName?: string;
}

const initialState: WalletSelectorState = {};

const slice = createSlice({
  name: 'walletSelector',
  initialState,
  reducers: {
    // The payload replaces the whole state, so nothing of an earlier request is left.
    setData: (_, { payload }: PayloadAction<Required<WalletSelectorState>>) => payload,
    clearData: () => initialState,
  },
  extraReducers: (builder) => builder.addCase(systemActions.resetState, () => initialState),
});

export const walletSelectorActions = slice.actions;
export const walletSelectorReducer = slice.reducer;

export const getWalletSelectorHashId = (state: RootState) => state.walletSelector.hashId;
export const getWalletSelectorRequesterName = (state: RootState) => state.walletSelector.requesterName;

import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { systemActions } from 'src/shared/store/system/systemSlice';

/** Transactions that a web app asks the user to approve. A restart forgets them. */
export interface OneClickConnectState {
  /** The instructions as the link brought them, still encoded. */
  instructions?: string;
}

const initialState: OneClickConnectState = {};

const slice = createSlice({
  name: 'oneClickConnect',
  initialState,
  reducers: {
    setInstructions: (_, { payload }: PayloadAction<string>) => ({ instructions: payload }),
    clearInstructions: () => initialState,
  },
  extraReducers: (builder) => builder.addCase(systemActions.resetState, () => initialState),
});

export const oneClickConnectActions = slice.actions;
export const oneClickConnectReducer = slice.reducer;

export const getTransactionInstructions = (state: RootState) => state.oneClickConnect.instructions;

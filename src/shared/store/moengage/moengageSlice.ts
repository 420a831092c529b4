/*
 * Remembers, across restarts, a build number that is set from outside the slice and compared by
 * whoever reads it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { persistSlice } from '../persistence';

export interface MoengageState {
  /** The build last reported to the engagement service as an install or an update. */
  buildNumber?: string;
}

const initialState: MoengageState = {};

/**
 * There is no case for `systemActions.resetState`, so this reducer keeps the number through that
 * action.
 */
const slice = createSlice({
  name: 'moengage',
  initialState,
  reducers: {
    setBuildNumber(state, action: PayloadAction<string>) {
      state.buildNumber = action.payload;
    },
  },
});

export const moengageActions = slice.actions;
export const moengageReducer = persistSlice<MoengageState>({ key: 'moengage', version: 1 }, slice.reducer);

export const getBuildNumber = (state: RootState) => state.moengage.buildNumber;

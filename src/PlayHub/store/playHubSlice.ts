import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { persistSlice } from 'src/shared/store/persistence';

/** Belongs to the phone, not to a user: it outlives a log-out. */
export interface PlayHubState {
  /** The hub has been seen, so its tab needs no badge. */
  isPlayHubShown: boolean;
}

const initialState: PlayHubState = { isPlayHubShown: false };

const slice = createSlice({
  name: 'playHub',
  initialState,
  reducers: {
    setIsPlayHubShown(state, action: PayloadAction<boolean>) {
      state.isPlayHubShown = action.payload;
    },
  },
});

export const playHubActions = slice.actions;
export const playHubReducer = persistSlice<PlayHubState>({ key: 'playHub', version: 1 }, slice.reducer);

export const getIsPlayHubShown = (state: RootState) => state.playHub.isPlayHubShown;

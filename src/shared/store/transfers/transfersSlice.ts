import { createSlice } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { persistSlice } from '../persistence';

export interface TransfersState {
  isFirstSendVisit: boolean;
}

const initialState: TransfersState = { isFirstSendVisit: true };

const slice = createSlice({
  name: 'transfers',
  initialState,
  reducers: {
    /** The welcome pop-up of the send screen was closed. It has been seen on this phone, whoever signs in next. */
    markSendAsVisited(state) {
      state.isFirstSendVisit = false;
    },
  },
});

export const transfersActions = slice.actions;
export const transfersReducer = persistSlice<TransfersState>({ key: 'transfers', version: 1 }, slice.reducer);

export const getIsFirstSendVisit = (state: RootState) => state.transfers.isFirstSendVisit;

import { createSlice } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';

export interface RestakePopupState {
  /** The sheet that promotes refilling jars has been shown. */
  wasShown: boolean;
}

const initialState: RestakePopupState = { wasShown: false };

const slice = createSlice({
  name: 'restakePopup',
  initialState,
  reducers: {
    setRestakePopupWasShown(state) {
      state.wasShown = true;
    },
  },
  extraReducers: (builder) => builder.addCase(systemActions.resetState, () => initialState),
});

export const restakeActions = slice.actions;
export const restakePopupReducer = persistSlice<RestakePopupState>(
  { key: 'restakePopup', version: 1, whitelist: ['wasShown'] },
  slice.reducer,
);

export const getRestakePopupWasShown = (state: RootState) => state.restakePopup.wasShown;

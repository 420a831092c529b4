import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';

export interface PromosState {
  /** A gift waits for the user on the home screen. */
  isPromoAvailable: boolean;
}

const initialState: PromosState = { isPromoAvailable: false };

const slice = createSlice({
  name: 'promos',
  initialState,
  reducers: {
    setIsPromoAvailable(state, action: PayloadAction<boolean>) {
      state.isPromoAvailable = action.payload;
    },
  },
  extraReducers: (builder) => builder.addCase(systemActions.resetState, () => initialState),
});

export const promosActions = slice.actions;

/** Nothing of it outlives the app. */
export const promosReducer = persistSlice<PromosState>(
  { key: 'promos', version: 1, whitelist: [] },
  slice.reducer,
);

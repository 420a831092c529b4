import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { systemActions } from '../system/systemSlice';

/** What the last link from Telegram brought. Never saved: the token ends with the app's process. */
export interface TelegramState {
  token?: string;
  redirectUrl?: string;
}

const initialState: TelegramState = {};

const slice = createSlice({
  name: 'telegram',
  initialState,
  reducers: {
    setConnectionToken(state, action: PayloadAction<string>) {
      state.token = action.payload;
    },
    clearConnectionToken(state) {
      delete state.token;
    },
    setRedirectUrl(state, action: PayloadAction<string>) {
      state.redirectUrl = action.payload;
    },
    clearRedirectUrl(state) {
      delete state.redirectUrl;
    },
  },
  extraReducers: (builder) => builder.addCase(systemActions.resetState, () => initialState),
});

export const telegramActions = slice.actions;
export const telegramReducer = slice.reducer;

export const getTelegramConnectionToken = (state: RootState) => state.telegram.token;
export const getTelegramRedirectUrl = (state: RootState) => state.telegram.redirectUrl;

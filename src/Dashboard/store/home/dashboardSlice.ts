import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { cardsApi, type HomeCard } from './cardsApi';

export interface DashboardState {
  /** The home screen's cards, in the server's order. */
  cards: HomeCard[];
  /** Where the user started to change the secret phrase. */
  seedPhraseChangeSource?: string;
}

const initialState: DashboardState = { cards: [] };

const slice = createSlice({
  name: 'dashboard',
  initialState,
  reducers: {
    setSeedPhraseChangeSource(state, action: PayloadAction<string>) {
      state.seedPhraseChangeSource = action.payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addMatcher(cardsApi.endpoints.getCards.matchFulfilled, (state, action) => {
        state.cards = action.payload;
      }),
});

export const dashboardActions = slice.actions;
export const dashboardReducer = persistSlice<DashboardState>({ key: 'dashboard', version: 1 }, slice.reducer);

export const getCards = (state: RootState) => state.dashboard.cards;
export const getSeedPhraseChangeSource = (state: RootState) => state.dashboard.seedPhraseChangeSource;

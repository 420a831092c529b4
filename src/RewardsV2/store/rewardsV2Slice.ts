import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { redeemableRewardsApi } from './redeemableRewardsApi';
import { RewardsV2Tab } from './tabs';
import type { HistoryEntry, PageCursor } from './types';

export interface RewardsV2State {
  /** The promo has been closed. */
  isPromoShown: boolean;
  selectedTabName: RewardsV2Tab;
  historyPurchases: HistoryEntry[];
  /** The page that follows `historyPurchases`; null when there is none. */
  historyNextPage: PageCursor | null;
}

const initialState: RewardsV2State = {
  isPromoShown: false,
  selectedTabName: RewardsV2Tab.Rewards,
  historyPurchases: [],
  historyNextPage: null,
};

const slice = createSlice({
  name: 'rewardsV2',
  initialState,
  reducers: {
    setPromoShown(state) {
      state.isPromoShown = true;
    },
    setSelectedTabName(state, action: PayloadAction<RewardsV2Tab>) {
      state.selectedTabName = action.payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addMatcher(redeemableRewardsApi.endpoints.getPurchases.matchFulfilled, (state, { payload, meta }) => {
        const page = meta.arg.originalArgs?.page;
        // A first page has come since this one was asked for: appending it would leave a gap.
        if (page && page !== state.historyNextPage) return;
        const kept = page ? state.historyPurchases : [];
        const known = new Set(kept.map(({ purchase }) => purchase.id));
        state.historyPurchases = [
          ...kept,
          ...payload.purchases.filter(({ purchase }) => !known.has(purchase.id)),
        ];
        state.historyNextPage = payload.next_page;
      }),
});

export const rewardsV2Actions = slice.actions;

export const rewardsV2Reducer = persistSlice<RewardsV2State>(
  { key: 'rewardsV2', version: 1, whitelist: ['isPromoShown'] },
  slice.reducer,
);

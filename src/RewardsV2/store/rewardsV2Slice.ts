import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import type { OfferId } from 'src/Rewards/store/types';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { redeemableRewardsApi } from './redeemableRewardsApi';
import { RewardsV2Tab } from './tabs';
import type { HistoryEntry, Order, PageCursor } from './types';

export interface RewardsV2State {
  /** The promo has been closed. */
  isPromoShown: boolean;
  selectedTabName: RewardsV2Tab;
  historyPurchases: HistoryEntry[];
  /** The page that follows `historyPurchases`; null when there is none. */
  historyNextPage: PageCursor | null;
  /** How the last reading of the history's first page has ended. Purchases that were read once stay. */
  historyReading?: 'done' | 'failed';
  /** The last purchase, from before it is paid until the user has heard how it went. It outlives the app. */
  untoldPurchase?: Order;
  /** The purchase was ordered in this run of the app, whose screens follow it. */
  isPurchaseFollowed?: true;
}

const initialState: RewardsV2State = {
  isPromoShown: false,
  selectedTabName: RewardsV2Tab.Rewards,
  historyPurchases: [],
  historyNextPage: null,
};

const { getPurchases } = redeemableRewardsApi.endpoints;

const isFirstPage = ({ arg }: { arg: { originalArgs: { page?: PageCursor } | void } }) =>
  !arg.originalArgs?.page;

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
    purchaseOrdered(state, { payload: order }: PayloadAction<Order>) {
      state.untoldPurchase = order;
      state.isPurchaseFollowed = true;
    },
    purchaseTold(state, { payload: purchaseId }: PayloadAction<OfferId>) {
      if (state.untoldPurchase?.purchaseId === purchaseId) state.untoldPurchase = undefined;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addMatcher(getPurchases.matchPending, (state, { meta }) => {
        if (isFirstPage(meta) && state.historyReading === 'failed') delete state.historyReading;
      })
      .addMatcher(getPurchases.matchRejected, (state, { meta }) => {
        if (isFirstPage(meta) && !meta.condition) state.historyReading ??= 'failed';
      })
      .addMatcher(getPurchases.matchFulfilled, (state, { payload, meta }) => {
        const page = meta.arg.originalArgs?.page;
        if (!page) state.historyReading = 'done';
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
  { key: 'rewardsV2', version: 1, whitelist: ['isPromoShown', 'untoldPurchase'] },
  slice.reducer,
);

/** The purchase whose result the end of the app has kept from the user. */
export const getCutOffPurchase = ({ rewardsV2 }: RootState) =>
  rewardsV2.isPurchaseFollowed ? undefined : rewardsV2.untoldPurchase;

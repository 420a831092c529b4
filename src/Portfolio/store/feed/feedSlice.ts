import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import * as requests from './feedRequests';
import type { FeedCursor, FeedItem, TradeHistoryItem } from './types';

export interface FeedState {
  items: FeedItem[];
  tradeItems: TradeHistoryItem[];
  /** The page that follows each list; null when there is none. Any screen's first page moves it back. */
  nextPage: FeedCursor | null;
  nextTradePage: FeedCursor | null;
}

const initialState: FeedState = { items: [], tradeItems: [], nextPage: null, nextTradePage: null };

/** A page that doesn't continue the list is left out: it would leave a gap, or show entries twice. */
function withPage<Item>(
  list: Item[],
  nextPage: FeedCursor | null,
  { data, meta, isOvertaken }: requests.PageAnswer<Item>,
  page?: FeedCursor,
): [list: Item[], nextPage: FeedCursor | null] {
  if (isOvertaken || (page && page !== nextPage)) return [list, nextPage];
  return [page ? [...list, ...data] : data, meta?.next_page ?? null];
}

const slice = createSlice({
  name: 'feed',
  initialState,
  reducers: {
    /** A change that changes nothing, with which the later pages are saved. */
    keepPages: (state) => ({ ...state }),
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(requests.getFeed.fulfilled, (state, { payload, meta }) => {
        [state.items, state.nextPage] = withPage(state.items, state.nextPage, payload, meta.arg.page);
      })
      .addCase(requests.getTradeHistory.fulfilled, (state, { payload, meta }) => {
        [state.tradeItems, state.nextTradePage] = withPage(
          state.tradeItems,
          state.nextTradePage,
          payload,
          meta.arg.page,
        );
      }),
});

export const feedActions = slice.actions;

export const feedReducer = persistSlice<FeedState>(
  {
    key: 'feed',
    version: 1,
    blacklist: ['nextPage', 'nextTradePage'],
    // Saving all of the list with each page would disturb a scroll: the later ones wait for `keepPages`.
    isPassing: (action): boolean =>
      isAnyOf(requests.getFeed.fulfilled, requests.getTradeHistory.fulfilled)(action) &&
      Boolean(action.meta.arg.page),
  },
  slice.reducer,
);

export const getFeed = (state: RootState) => state.feed;

import { createSlice } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import * as requests from './feedRequests';
import type { FeedCursor, FeedItem, TradeHistoryItem } from './types';

export interface FeedState {
  items: FeedItem[];
  tradeItems: TradeHistoryItem[];
}

const initialState: FeedState = { items: [], tradeItems: [] };

function withPage<Item>(
  list: Item[],
  { data, isOvertaken }: requests.PageAnswer<Item>,
  page?: FeedCursor,
): Item[] {
  if (isOvertaken) return list;
  return page ? [...list, ...data] : data;
}

const slice = createSlice({
  name: 'feed',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(requests.getFeed.fulfilled, (state, { payload, meta }) => {
        state.items = withPage(state.items, payload, meta.arg.page);
      })
      .addCase(requests.getTradeHistory.fulfilled, (state, { payload, meta }) => {
        state.tradeItems = withPage(state.tradeItems, payload, meta.arg.page);
      }),
});

export const feedReducer = persistSlice<FeedState>({ key: 'feed', version: 1 }, slice.reducer);

export const getFeed = (state: RootState) => state.feed;

import { createSlice } from '@reduxjs/toolkit';
import { createApiThunk } from 'src/shared/api/apiThunk';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import { persistSlice } from '../persistence';
import { systemActions } from '../system/systemSlice';

export interface TokenPrice {
  /** What one whole token costs. */
  usd: number;
  /** In percent. */
  usd_24h_change: number;
}

export interface PortfolioState {
  /** When the prices came, in milliseconds; 0: never. */
  timestamp: number;
  /** Prices by the token's symbol in lower case. */
  data: Record<string, TokenPrice>;
  loading: boolean;
  error: boolean;
  /** Prices have come since the app started. */
  loadedOnce: boolean;
}

const initialState: PortfolioState = {
  timestamp: 0,
  data: {},
  loading: false,
  error: false,
  loadedOnce: false,
};

export const getTokensPrice = createApiThunk('api/getTokensPrice', async () => {
  const answer = await httpClient.get<{ data: PortfolioState['data'] }>(path`/api/v1/rates.json`);
  const { data } = answer.data;
  if (Object.keys(data ?? {}).length === 0) throw new Error('The answer holds no prices');
  return { data, timestamp: Date.now() };
});

const slice = createSlice({
  name: 'portfolio',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(getTokensPrice.pending, (state) => ({ ...state, loading: true, error: false }))
      .addCase(getTokensPrice.fulfilled, (_, { payload }) => ({
        ...payload,
        loading: false,
        error: false,
        loadedOnce: true,
      }))
      // The last prices stay in use.
      .addCase(getTokensPrice.rejected, (state) => ({ ...state, loading: false, error: true })),
});

export const portfolioReducer = persistSlice<PortfolioState>(
  { key: 'portfolio', version: 0, blacklist: ['loading', 'error', 'loadedOnce'] },
  slice.reducer,
);

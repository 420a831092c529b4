import type { RootState } from 'src/App/store/rootReducer';

/** By the token's symbol in lower case; empty before the first prices have come. */
export const getPrices = (state: RootState) => state.portfolio.data;
export const getLastFetchTimestamp = (state: RootState) => state.portfolio.timestamp;
export const getPriceLoading = (state: RootState) => state.portfolio.loading;
export const getPriceLoadingError = (state: RootState) => state.portfolio.error;
export const getPriceLoadedOnce = (state: RootState) => state.portfolio.loadedOnce;

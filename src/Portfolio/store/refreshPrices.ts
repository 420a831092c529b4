/*
 * Fetches the token prices again once the last fetch is old enough.
 */
import type { WalletStore } from 'src/shared/store/hooks';
import { getLastFetchTimestamp } from './portfolioSelectors';
import { getTokensPrice } from './portfolioSlice';

export const PRICES_HOLD_FOR = 10_000;

/** Reads the prices unless they have just come. */
export function refreshPrices({ dispatch, getState }: WalletStore): void {
  // At exactly 10,000 ms nothing is fetched yet.
  if (Date.now() - getLastFetchTimestamp(getState()) > PRICES_HOLD_FOR) void dispatch(getTokensPrice());
}

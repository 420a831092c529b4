import type { WalletStore } from '../hooks';
import { getLastFetchTimestamp } from './pricesSelectors';
import { getTokensPrice } from './pricesSlice';

export const PRICES_HOLD_FOR = 10_000;

/** Reads the prices unless they have just come. */
export function refreshPrices({ dispatch, getState }: WalletStore): void {
  if (Date.now() - getLastFetchTimestamp(getState()) > PRICES_HOLD_FOR) void dispatch(getTokensPrice());
}

/*
 * Compares the dollar worth of each available crypto balance with the lowest order minimum, raised
 * by the multiplier and by the app fee for that token. One token has to cover this alone, as
 * balances are not added up. While the limits are absent the answer is false.
 */
import { useAppSelector } from 'src/shared/store/hooks';
import { BN } from 'src/utils/decimal';
import { getLowestMinimum } from '../../trade/minimumTrade';
import { getAppFee } from '../../trade/quote';
import { getQuoteSettings } from '../../trade/quoteSettings';
import { useAvailableTradeCurrencies } from './useAvailableTradeCurrencies';
import { useOrderlyLimits } from './useOrderlyLimits';
import { useMinNotionalMultiplier } from './useQuotes';

/** Whether the user has enough of any token for the smallest trade and its fee. */
export function useHasEnoughBalance(): boolean {
  const { orderlyLimits } = useOrderlyLimits();
  const { crypto } = useAvailableTradeCurrencies();
  const { fees } = useAppSelector(getQuoteSettings);
  const multiplier = useMinNotionalMultiplier();
  if (!orderlyLimits) return false;
  const smallest = new BN(getLowestMinimum(orderlyLimits)).times(multiplier);
  return crypto.some(({ symbol, balance, rates }) => {
    const worth = new BN(balance || 0).times(rates?.usd ?? 0);
    // The fee is a percentage: a minimum of 10 with a multiplier of 1.2 gives 12, and a fee of 1
    // makes 12.12 needed.
    const needed = smallest.plus(smallest.times(getAppFee(fees, symbol)).div(100));
    // Without the checks against zero, an empty balance would pass where the minimum is zero.
    return worth.gt(0) && smallest.gt(0) && worth.gte(needed);
  });
}

import { useMemo } from 'react';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { orderlyPrivate, orderlyPublic } from '../../store/trade/marketApi';
import { createMinimumTrades } from '../../trade/minimumTrade';
import { createQuotes } from '../../trade/quote';
import { getIsRegistered, getQuoteSettings } from '../../trade/quoteSettings';
import { useOrderlyLimits } from './useOrderlyLimits';
import { useReadSinceStart } from './useReadSinceStart';

/** What comes on top of each market's minimum, as a share of it. */
const bufferFlag = featureFlag('feature_trade_min_amount_buffer', 0.2);

/** Keeps at hand what prices depend on besides the order books. */
function useQuoteSettings() {
  const reading = { skip: !useAppSelector(getIsRegistered), ...useReadSinceStart() };
  orderlyPublic.useGetOrderlyFeeInfoQuery(undefined, reading);
  orderlyPrivate.useGetOrderlyAccountInfoQuery(undefined, reading);
  useOrderlyLimits();
  return useAppSelector(getQuoteSettings);
}

/** What prices trades. The functions change only with the settings. */
export function useGetCryptoExchangeData() {
  const settings = useQuoteSettings();
  return useMemo(() => createQuotes(settings), [settings]);
}

export const useMinNotionalMultiplier = () => 1 + useFeatureFlag(bufferFlag);

/** What finds the smallest trades. */
export function useMinimumTradeDetails() {
  const settings = useQuoteSettings();
  const multiplier = useMinNotionalMultiplier();
  return useMemo(() => createMinimumTrades(settings, multiplier), [multiplier, settings]);
}

/*
 * Combines five readings into one, so that a caller can wait for all that affordability rests on
 * at once. Four come from hooks that already give a `Reading`; the one for prices is built here
 * from the store.
 */
import { useAvailableReading, useNearReading } from 'src/shared/chain/balances/balanceReadings';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getLastFetchTimestamp, getPriceLoadingError } from 'src/shared/store/prices/pricesSelectors';
import { getTokensPrice } from 'src/shared/store/prices/pricesSlice';
import { allOf, type Reading } from 'src/shared/store/reading';
import { useListedCrypto } from './useListedCrypto';
import { useOrderlyLimits } from './useOrderlyLimits';

function usePricesReading(): Reading {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector(getLastFetchTimestamp) > 0;
  // A failed fetch counts only while no price has ever come. With a timestamp above 0, `isKnown`
  // stays true and the older prices go on counting as known.
  const hasFailed = useAppSelector(getPriceLoadingError) && !isKnown;
  return { isKnown, hasFailed, reload: () => dispatch(getTokensPrice()) };
}

/** Reads all that decides what the user can afford: balances, prices, and what the exchange trades. */
export const useTradeReading = (): Reading =>
  allOf(
    useAvailableReading(),
    useNearReading(),
    usePricesReading(),
    useListedCrypto().reading,
    useOrderlyLimits().reading,
  );

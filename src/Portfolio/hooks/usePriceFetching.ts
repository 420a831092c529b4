/*
 * Ties fetching prices to the screen's focus: a refresh when it gains focus, then a fetch at each
 * interval.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { setSpareInterval } from 'src/shared/setSpareInterval';
import { useAppStore } from 'src/shared/store/hooks';
import { getTokensPrice } from 'src/shared/store/prices/pricesSlice';
import { PRICES_HOLD_FOR, refreshPrices } from 'src/shared/store/prices/refreshPrices';

/** Keeps the prices fresh while the calling screen is in front. */
export function usePriceFetching(): void {
  const store = useAppStore();
  // Memoized, because `useFocusEffect` runs again for each new function it gets while in focus.
  useFocusEffect(
    useCallback(() => {
      refreshPrices(store);
      return setSpareInterval(() => void store.dispatch(getTokensPrice()), PRICES_HOLD_FOR);
    }, [store]),
  );
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { setSpareInterval } from 'src/shared/setSpareInterval';
import { useAppStore } from 'src/shared/store/hooks';
import { getLastFetchTimestamp } from '../store/portfolioSelectors';
import { getTokensPrice } from '../store/portfolioSlice';

const INTERVAL = 10_000;

/** Keeps the prices fresh while the calling screen is in front. */
export function usePriceFetching(): void {
  const store = useAppStore();
  useFocusEffect(
    useCallback(() => {
      const fetchPrices = () => void store.dispatch(getTokensPrice());
      if (Date.now() - getLastFetchTimestamp(store.getState()) > INTERVAL) fetchPrices();
      return setSpareInterval(fetchPrices, INTERVAL);
    }, [store]),
  );
}

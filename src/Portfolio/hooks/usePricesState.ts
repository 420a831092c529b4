import { useAppSelector } from 'src/shared/store/hooks';
import {
  getLastFetchTimestamp,
  getPriceLoadedOnce,
  getPriceLoading,
  getPriceLoadingError,
} from 'src/shared/store/prices/pricesSelectors';

export function usePricesState(): [loading: boolean, error: boolean, loadedOnce: boolean] {
  const isLoading = useAppSelector(getPriceLoading);
  const hasFailed = useAppSelector(getPriceLoadingError);
  // A screen asks for prices only after it was drawn. Until the first have come, nothing is worth 0 dollars.
  const areAwaited = useAppSelector(getLastFetchTimestamp) === 0 && !hasFailed;
  return [isLoading || areAwaited, hasFailed, useAppSelector(getPriceLoadedOnce)];
}

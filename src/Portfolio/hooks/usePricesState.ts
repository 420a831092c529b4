import { useAppSelector } from 'src/shared/store/hooks';
import {
  getPriceLoadedOnce,
  getPriceLoading,
  getPriceLoadingError,
} from 'src/shared/store/prices/pricesSelectors';

export const usePricesState = (): [loading: boolean, error: boolean, loadedOnce: boolean] => [
  useAppSelector(getPriceLoading),
  useAppSelector(getPriceLoadingError),
  useAppSelector(getPriceLoadedOnce),
];

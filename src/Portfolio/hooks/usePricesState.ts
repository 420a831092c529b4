import { useAppSelector } from 'src/shared/store/hooks';
import { getPriceLoadedOnce, getPriceLoading, getPriceLoadingError } from '../store/portfolioSelectors';

export const usePricesState = (): [loading: boolean, error: boolean, loadedOnce: boolean] => [
  useAppSelector(getPriceLoading),
  useAppSelector(getPriceLoadingError),
  useAppSelector(getPriceLoadedOnce),
];

import {
  getBalanceHidden,
  getBalanceLoading,
  getBalanceLoadingError,
} from 'src/shared/chain/balances/balancesSelectors';
import { useAppSelector } from 'src/shared/store/hooks';

export const useBalanceState = (): [loading: boolean, failed: boolean, hidden: boolean] => [
  useAppSelector(getBalanceLoading),
  useAppSelector(getBalanceLoadingError),
  useAppSelector(getBalanceHidden),
];

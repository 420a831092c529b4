import { useAppSelector } from 'src/shared/store/hooks';
import type { Reading } from 'src/shared/store/reading';
import {
  getAreBalancesLoaded,
  getBalanceLoading,
  getBalanceLoadingError,
  getIsNearLoaded,
} from './balancesSelectors';
import { useFetchBalance } from './useFetchBalance';

/** The reading of a figure that comes with the balances. */
export function useBalancesReading(isKnown: boolean): Reading {
  const isUnderWay = useAppSelector(getBalanceLoading);
  // One that is still missing after the others have come could not be read either.
  const isOver = useAppSelector((state) => getBalanceLoadingError(state) || getAreBalancesLoaded(state));
  return { isKnown, hasFailed: !isKnown && !isUnderWay && isOver, reload: useFetchBalance() };
}

/** The reading of what the user can spend: the tokens in the wallet, and lock-ups that are due. */
export const useAvailableReading = () => useBalancesReading(useAppSelector(getAreBalancesLoaded));

export const useNearReading = () => useBalancesReading(useAppSelector(getIsNearLoaded));

import {
  getFormattedAvailableRozivBalance,
  getSavedBalance,
} from 'src/shared/chain/balances/balancesSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { useBalanceState } from './useBalanceState';
import { useTotalRozivBalance } from './useTotalRozivBalance';

/**
 * The figures as the home screen shows them: no total while it is being read, or after its reading has failed.
 * A start shows those of the last run until its own reading has ended.
 */
export function useShownBalance() {
  const [isReading, hasReadingFailed, isHidden] = useBalanceState();
  const { total, hasError: hasPartFailed, reload } = useTotalRozivBalance();
  const available = useAppSelector(getFormattedAvailableRozivBalance);
  const saved = useAppSelector(getSavedBalance);
  if (saved) return { ...saved, isLoading: false, hasError: false, isHidden, reload };

  const hasError = hasReadingFailed || (total === undefined && hasPartFailed && !isReading);
  const isLoading = !hasError && (isReading || total === undefined);
  return {
    total: isLoading || hasError ? undefined : total,
    available,
    isLoading,
    hasError,
    isHidden,
    reload,
  };
}

import { useBalanceState } from './useBalanceState';
import { useTotalRozivBalance } from './useTotalRozivBalance';

/** The total as the home screen shows it: absent while it is being read, and after its reading has failed. */
export function useShownBalance() {
  const [isReading, hasReadingFailed, isHidden] = useBalanceState();
  const { total, hasError: hasPartFailed, reload } = useTotalRozivBalance();
  const hasError = hasReadingFailed || (total === undefined && hasPartFailed && !isReading);
  const isLoading = !hasError && (isReading || total === undefined);
  return { total: isLoading || hasError ? undefined : total, isLoading, hasError, isHidden, reload };
}

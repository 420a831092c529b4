import { useJarReads } from 'src/Grow/hooks/useJarReads';
import { getTotalRozivBalance } from 'src/Grow/store/balanceSelectors';
import { getAreBalancesLoaded, getBalanceLoadingError } from 'src/shared/chain/balances/balancesSelectors';
import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { useAppSelector } from 'src/shared/store/hooks';

/**
 * Wallet, lock-ups and jars together. There is no total until each of them has loaded once: a part of it would look
 * like a loss, and the rest like money coming in.
 */
export function useTotalRozivBalance() {
  const fetchBalance = useFetchBalance();
  const total = useAppSelector(getTotalRozivBalance);
  const areBalancesLoaded = useAppSelector(getAreBalancesLoaded);
  const haveBalancesFailed = useAppSelector(getBalanceLoadingError);
  const jarParts = useJarReads();

  const isWhole = areBalancesLoaded && jarParts.every(({ currentData }) => currentData);
  return {
    total: isWhole ? total : undefined,
    /** The last reading of a part failed. A total that is there is then an older one. */
    hasError: haveBalancesFailed || jarParts.some(({ isError }) => isError),
    reload: () => Promise.all([fetchBalance(), ...jarParts.map(({ refetch }) => refetch())]),
  };
}

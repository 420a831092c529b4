import { useBalanceState } from 'src/Dashboard/hooks/useBalanceState';
import { useTotalRozivBalance } from 'src/Dashboard/hooks/useTotalRozivBalance';
import { getAreBalancesLoaded } from 'src/shared/chain/balances/balancesSelectors';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useAppSelector } from 'src/shared/store/hooks';

/** How the reading of a token's balance stands, as `Balance` takes it. Roziv's waits for the jars too. */
export function useBalanceReading(symbol: string) {
  const [isReading, hasFailed] = useBalanceState();
  const areBalancesLoaded = useAppSelector(getAreBalancesLoaded);
  const roziv = useTotalRozivBalance();
  const isRoziv = symbol === TokenSymbol.ROZIV;
  return {
    isLoading: isReading || (isRoziv ? roziv.total === undefined : !areBalancesLoaded),
    hasError: isRoziv ? roziv.hasError : hasFailed,
    onReload: roziv.reload,
  };
}

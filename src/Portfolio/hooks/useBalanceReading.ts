import type { RootState } from 'src/App/store/rootReducer';
import { useBalanceState } from 'src/Dashboard/hooks/useBalanceState';
import { useTotalRozivBalance } from 'src/Dashboard/hooks/useTotalRozivBalance';
import { getAreBalancesLoaded, getIsNearLoaded } from 'src/shared/chain/balances/balancesSelectors';
import { getTokenMetadataBySymbol } from 'src/shared/chain/tokens/tokensSelectors';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useAppSelector } from 'src/shared/store/hooks';

const getLacksDecimals = (symbol: string) => (state: RootState) => {
  const token = getTokenMetadataBySymbol(symbol)(state);
  return token !== undefined && token.decimals === undefined;
};

/** A token whose balance was not read has an unknown amount, not nothing. */
export const getWasBalanceRead = (symbol: string) => (state: RootState) =>
  symbol === TokenSymbol.NEAR
    ? getIsNearLoaded(state)
    : getAreBalancesLoaded(state) && !getLacksDecimals(symbol)(state);

/** How the reading of a token's balance stands, as `Balance` takes it. Roziv's waits for the jars too. */
export function useBalanceReading(symbol: string) {
  const [isReading, hasFailed] = useBalanceState();
  const wasRead = useAppSelector(getWasBalanceRead(symbol));
  const roziv = useTotalRozivBalance();
  const isRoziv = symbol === TokenSymbol.ROZIV;
  return {
    isLoading: isReading || (isRoziv ? roziv.total === undefined : !wasRead),
    hasError: isRoziv ? roziv.hasError : hasFailed,
    onReload: roziv.reload,
  };
}

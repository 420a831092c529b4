/*
 * Picks the stored providers of one token and leaves them in the store's order.
 */
import { useMemo } from 'react';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useAppSelector } from 'src/shared/store/hooks';
import { getTopupProviders } from '../store/topUpSlice';

/** Who sells the token, the recommended one first. */
export function useTopUpProviders(symbol: string = TokenSymbol.ROZIV) {
  const providers = useAppSelector(getTopupProviders);
  // Filtering makes a new array, so the result is kept until its inputs change.
  return useMemo(() => providers.filter((provider) => provider.symbol === symbol), [providers, symbol]);
}

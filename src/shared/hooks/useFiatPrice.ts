import { useMemo } from 'react';
import { useAppSelector } from 'src/shared/store/hooks';
import { getPrices } from 'src/shared/store/prices/pricesSelectors';
import { BN, type DecimalValue } from 'src/utils/decimal';

/** Gives what an amount of a token is worth in dollars; nothing while its price is not known. */
export function useFiatPrice(): (amount: DecimalValue, symbol: string) => BN | undefined {
  const prices = useAppSelector(getPrices);
  return useMemo(
    () => (amount, symbol) => {
      const price = prices[symbol.toLowerCase()];
      return price && new BN(amount).times(price.usd);
    },
    [prices],
  );
}

import { useRozivPrice } from 'src/shared/hooks/useRozivPrice';
import { BN, type Tokens } from 'src/utils/decimal';

/** The dollars for so many Roziv; nothing while the price is unknown. */
export function useWorth(amount: Tokens): number | undefined {
  const price = useRozivPrice();
  return price === undefined ? undefined : new BN(amount).times(price).toNumber();
}

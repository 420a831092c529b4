import { useRozivPrice } from 'src/shared/hooks/useRozivPrice';
import { BN } from 'src/utils/decimal';

/** The dollars for so many whole Roziv; nothing while the price is unknown. */
export function useWorth(amount: string): number | undefined {
  const price = useRozivPrice();
  return price === undefined ? undefined : new BN(amount).times(price).toNumber();
}

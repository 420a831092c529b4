import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useAppSelector } from 'src/shared/store/hooks';
import { getPrices } from 'src/shared/store/prices/pricesSelectors';

/** In dollars, as far as it is known. */
export const useRozivPrice = (): number | undefined =>
  useAppSelector((state) => getPrices(state)[TokenSymbol.ROZIV.toLowerCase()]?.usd);

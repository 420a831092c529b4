import { getPrices } from 'src/Portfolio/store/portfolioSelectors';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useAppSelector } from 'src/shared/store/hooks';

/** In dollars, as far as it is known. */
export const useRozivPrice = (): number | undefined =>
  useAppSelector((state) => getPrices(state)[TokenSymbol.ROZIV.toLowerCase()]?.usd);

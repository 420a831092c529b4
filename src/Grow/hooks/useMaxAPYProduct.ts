import { useMemo } from 'react';
import { useAppSelector } from 'src/shared/store/hooks';
import type { BN } from 'src/utils/decimal';
import { getMaxAPYProduct, getProductApy, getTermProfit } from '../model/maths';
import type { JarProduct } from '../model/records';
import { getAvailableFixedJarProducts } from '../store/productSelectors';
import { useLockableBalance } from './useLockableBalance';

/** The product with the highest rate: of the given ones, or else of those offered for a new jar. */
export const useMaxAPYProduct = (products?: readonly JarProduct[]): JarProduct | undefined =>
  useAppSelector((state) => getMaxAPYProduct(products ?? getAvailableFixedJarProducts(state)));

export const useMaxAnnualRatePercents = (): number => getProductApy(useMaxAPYProduct());

/** What all that the user can lock would earn in a term of the product, or of the best one offered. */
export function usePotentialProfitOfAvailableBalance(product?: JarProduct): BN {
  const best = useMaxAPYProduct();
  const balance = useLockableBalance();
  return useMemo(() => getTermProfit(product ?? best, balance), [balance, best, product]);
}

import { useAppSelector } from 'src/shared/store/hooks';
import type { JarProduct } from '../model/records';
import { getJarProductById, isProductAvailableForCreation } from '../store/productSelectors';

/** Whether the user may create a jar of the product. */
export const useJarProductAvailability = (product?: JarProduct) =>
  useAppSelector(isProductAvailableForCreation(product));

export const useJarProductIdAvailability = (productId?: string) =>
  useJarProductAvailability(useAppSelector(getJarProductById(productId)));

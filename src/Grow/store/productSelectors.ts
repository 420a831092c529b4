import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { deFiProductsOfLegacyCeFiJars, defiJarsByCeFi } from '../model/legacy';
import { hasProductLimitReachedOut, isProductPublished } from '../model/maths';
import type { JarProduct, JarProductCategory, ProductsById } from '../model/records';
import { getAllDeposits, getJarProductsData, getJars } from './cacheSelectors';
import { createDeepSelector } from './createDeepSelector';

/** Products with a term, in the server's order. */
export const getFixedJarProducts = createSelector([getJarProductsData], ({ ids, entities }) =>
  ids.flatMap((id) => entities[id] ?? []).filter(({ lockup_seconds }) => lockup_seconds > 0),
);

/** Closed jars count too, legacy ones don't. */
export const getJarsCountPerProductId = createSelector([getJars], (jars) => {
  const counts: Record<string, number> = {};
  for (const { product_id } of jars) counts[product_id] = (counts[product_id] ?? 0) + 1;
  return counts;
});

const isOffered = (product: JarProduct, counts: Record<string, number>) =>
  isProductPublished(product) && !hasProductLimitReachedOut(product, counts[product.product_id] ?? 0);

/** The products that are offered for a new jar. */
export const getAvailableFixedJarProducts = createSelector(
  [getFixedJarProducts, getJarsCountPerProductId],
  (products, counts) => products.filter((product) => isOffered(product, counts)),
);

export const isProductAvailableForCreation = (product?: JarProduct) => (state: RootState) =>
  product !== undefined && isOffered(product, getJarsCountPerProductId(state));

/** Every product that a jar of the user has or could have, also those that are no longer listed. */
export const getAllPotentialProductsSelector = createDeepSelector(
  [getFixedJarProducts, getJars, getAllDeposits],
  (listed, jars, deposits): ProductsById => {
    const legacyIds = deposits.map(({ deposit_option }) => defiJarsByCeFi.get(deposit_option.name));
    const products = [
      ...listed,
      ...jars.flatMap(({ product }) => product ?? []),
      ...deFiProductsOfLegacyCeFiJars(legacyIds),
    ];
    return Object.fromEntries(products.map((product) => [product.product_id, product]));
  },
);

export const getJarProductById = (productId?: string) => (state: RootState) =>
  Object.values(getAllPotentialProductsSelector(state)).find(({ product_id }) => product_id === productId);

export const getProductsPerCategorySelector = (category: JarProductCategory) =>
  createDeepSelector([getAllPotentialProductsSelector], (products) =>
    Object.values(products).filter((product) => product.category === category),
  );

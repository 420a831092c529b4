/*
 * Gives the jar screens their data by product category: the jars, counts and principals of a
 * category, its products by rate, and whether its idle jars can be refilled. The plain hooks bind
 * a selector to a category, while the others add sorting or configuration to what such a hook
 * gives. The list of categories to show depends on whether there is a step product.
 */
import { useMemo } from 'react';
import { getProductApy } from '../model/maths';
import { JarProductCategory, type JarProduct } from '../model/records';
import {
  getActiveJarsPerCategorySelector,
  getActivePrincipalsPerCategorySelector,
  getRestakableJarsPerCategorySelector,
  getRunningJarsLengthPerCategorySelector,
  getTotalJarsPerCategorySelector,
} from '../store/jarListSelectors';
import { getProductsPerCategorySelector } from '../store/productSelectors';
import { createSelectorHook } from './createSelectorHook';
import { useDeFiJarsConfig } from './useDeFiJarsConfig';
import { useStepperJarProduct } from './useStepperJar';

const { STEPPER, ORIGINALS, PROMOS, ANNIVERSARIES } = JarProductCategory;
const WITHOUT_STEPS: readonly JarProductCategory[] = [ORIGINALS, PROMOS, ANNIVERSARIES];
/**
 * `toCategory` searches this full list, so a link to the stepper category is understood even while
 * `useAvailableCategories` leaves it out.
 */
const ALL: readonly JarProductCategory[] = [STEPPER, ...WITHOUT_STEPS];

/** Links and the server may name a category that this version doesn't know, or none. */
export const toCategory = (name?: string) => ALL.find((category) => category === name) ?? ORIGINALS;

export const useAvailableCategories = () => (useStepperJarProduct() ? ALL : WITHOUT_STEPS);

export const useTotalJarsPerCategory = createSelectorHook(getTotalJarsPerCategorySelector);
export const useActiveJarsPerCategory = createSelectorHook(getActiveJarsPerCategorySelector);
export const useRunningJarsLengthPerCategory = createSelectorHook(getRunningJarsLengthPerCategorySelector);
export const useActivePrincipalsPerCategory = createSelectorHook(getActivePrincipalsPerCategorySelector);

const useProducts = createSelectorHook(getProductsPerCategorySelector);

/** The highest rate first. */
export function useProductsPerCategory(category: JarProductCategory): JarProduct[] {
  const products = useProducts(category);
  // `sort` works in place, so without the copy it would reorder the very array that the selector
  // gave out. Rates of 9, 15 and 12 come out as 15, 12 and 9.
  return useMemo(() => [...products].sort((a, b) => getProductApy(b) - getProductApy(a)), [products]);
}

const useRestakableJars = createSelectorHook(getRestakableJarsPerCategorySelector);

/** Unlike `useTotalRestakable` it knows no forced products. */
export function useCategoryRestakable(category: JarProductCategory) {
  const restakableJars = useRestakableJars(category);
  const { isRestakeAllEnabled } = useDeFiJarsConfig();
  return { canRestake: isRestakeAllEnabled && restakableJars.length > 0, restakableJars };
}

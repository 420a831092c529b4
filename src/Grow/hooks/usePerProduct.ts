/*
 * Binds the selectors of one product's jars to hooks that take the product's id. They come as
 * lists, as counts and as principals, split by the state of the jars, so that a component can ask
 * for just the form it shows. The running and idle principals pass through a private hook first
 * and leave as text.
 */
import {
  getActiveJarsLengthPerProductSelector,
  getActivePrincipalsPerProductSelector,
  getClosedJarsLengthPerProductSelector,
  getClosedJarsPerProductSelector,
  getIdleJarsLengthPerProductSelector,
  getIdleJarsPerProductSelector,
  getIdlePrincipalsPerProductSelector,
  getRunningJarsLengthPerProductSelector,
  getRunningJarsPerProductSelector,
  getRunningPrincipalsPerProductSelector,
  getTotalJarsPerProductSelector,
} from '../store/jarListSelectors';
import { createSelectorHook } from './createSelectorHook';

export const useTotalJarsPerProduct = createSelectorHook(getTotalJarsPerProductSelector);
export const useRunningJarsPerProduct = createSelectorHook(getRunningJarsPerProductSelector);
export const useIdleJarsPerProduct = createSelectorHook(getIdleJarsPerProductSelector);
export const useClosedJarsPerProduct = createSelectorHook(getClosedJarsPerProductSelector);

export const useActiveJarsLengthPerProduct = createSelectorHook(getActiveJarsLengthPerProductSelector);
export const useRunningJarsLengthPerProduct = createSelectorHook(getRunningJarsLengthPerProductSelector);
export const useIdleJarsLengthPerProduct = createSelectorHook(getIdleJarsLengthPerProductSelector);
export const useClosedJarsLengthPerProduct = createSelectorHook(getClosedJarsLengthPerProductSelector);

/**
 * Hands out what the selector gives, without the step to text that the running and idle principals
 * take below.
 */
export const useActivePrincipalsPerProduct = createSelectorHook(getActivePrincipalsPerProductSelector);
const useRunningPrincipals = createSelectorHook(getRunningPrincipalsPerProductSelector);
const useIdlePrincipals = createSelectorHook(getIdlePrincipalsPerProductSelector);
/**
 * Text compares by its content in props and dependency lists, where two objects holding the same
 * sum would count as different.
 */
export const useRunningJarsPrincipalsPerProduct = (id: string) => useRunningPrincipals(id).toString();
export const useIdleJarsPrincipalsPerProduct = (id: string) => useIdlePrincipals(id).toString();

/*
 * Passes both calls on to the native module, which is looked up at each call: without it,
 * importing does no harm and the call's promise rejects.
 */
import { NativeModules } from 'react-native';
import type { StoreSheet } from './types';

function getModule(): StoreSheet {
  const module: StoreSheet | undefined = NativeModules.StoreKitProductModule;
  if (!module) throw new Error('This build has no store sheet');
  return module;
}

export const storeSheet: StoreSheet = {
  loadProductWithParameters: async (product) => getModule().loadProductWithParameters(product),
  presentViewController: async (animated) => getModule().presentViewController(animated),
};

/*
 * Answers false without asking where the store's question isn't available, and true once
 * `requestReview` has resolved.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { StoreReview } from './types';

export const storeReview: StoreReview = {
  async request() {
    if (!(await isAvailableAsync())) return false;
    await requestReview();
    return true;
  },
};

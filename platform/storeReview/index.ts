/*
 * Plays the store's question from a switch that `setStoreReview` sets: 'yes' gives true, 'no'
 * gives false, and 'error' rejects.
 */
import { offerControl } from '../control';
import { rememberedSwitch } from '../control/rememberedSwitch';
import { record } from '../journal';
import type { PretendedReview, StoreReview } from './types';

const review = rememberedSwitch<PretendedReview>('storeReview', { answer: 'yes' });

offerControl({ setStoreReview: review.set });

export const storeReview: StoreReview = {
  async request() {
    // Noted before the answer is looked at, so a request that fails is in the journal too.
    record({ service: 'storeReview', call: 'request' });
    const { answer } = review.get();
    if (answer === 'error') throw new Error('The store could not ask');
    return answer === 'yes';
  },
};

/*
 * Offers a global sheet, loaded on demand, for as long as the store holds a purchase cut off by
 * the app's end.
 */
import { lazyComponent } from 'src/shared/navigation/lazyComponent';
import type { FeatureSheets } from 'src/shared/navigation/types';
import { getCutOffPurchase } from './store/rewardsV2Slice';

export const sheets: FeatureSheets = {
  global: [
    {
      component: lazyComponent('CutOffPurchase', () => import('./components/CutOffPurchase')),
      when: (state) => getCutOffPurchase(state) !== undefined,
    },
  ],
};

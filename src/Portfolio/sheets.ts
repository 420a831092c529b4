/*
 * Lists the sheets that this feature adds globally, each loaded lazily and paired with a selector
 * on the state that tells when it is due.
 */
import { lazyComponent } from 'src/shared/navigation/lazyComponent';
import type { FeatureSheets } from 'src/shared/navigation/types';
import { getCutOffTransfer } from './store/send/sendSlice';
import { getTgeClaimShow } from './store/tgeClaimSlice';

export const sheets: FeatureSheets = {
  global: [
    {
      component: lazyComponent(
        'TgeClaimBottomSheet',
        () => import('./components/TgeClaim/TgeClaimBottomSheet'),
      ),
      when: getTgeClaimShow,
    },
    {
      component: lazyComponent('CutOffTransfer', () => import('./components/Send/CutOffTransfer')),
      // Compared with undefined, so that any other value, even a falsy one, counts.
      when: (state) => getCutOffTransfer(state) !== undefined,
    },
  ],
};

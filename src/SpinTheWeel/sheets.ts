import { lazyComponent } from 'src/shared/navigation/lazyComponent';
import type { FeatureSheets } from 'src/shared/navigation/types';
import { getIsShown } from './store';

export const sheets: FeatureSheets = {
  global: [
    {
      component: lazyComponent('SpinTheWheelSheet', () => import('./Sheet/SpinTheWheelSheet')),
      when: getIsShown,
    },
  ],
};

import { lazyComponent } from 'src/shared/navigation/lazyComponent';
import type { FeatureSheets } from 'src/shared/navigation/types';
import { getIsFeedbackDue } from './store/feedbackSelectors';

export const sheets: FeatureSheets = {
  global: [
    { component: lazyComponent('Feedback', () => import('./components/Feedback')), when: getIsFeedbackDue },
  ],
};

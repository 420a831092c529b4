/*
 * Registers the voting reminder as a global sheet, which a selector over the store opens when it
 * is due.
 */
import { lazyComponent } from 'src/shared/navigation/lazyComponent';
import type { FeatureSheets } from 'src/shared/navigation/types';
import { getIsReminderDue } from '../store/polls/reminderSelectors';

export const sheets: FeatureSheets = {
  global: [
    {
      component: lazyComponent('VoteBothering', () => import('../components/Vote/CtaDrawer/VoteBothering')),
      when: getIsReminderDue,
    },
  ],
};

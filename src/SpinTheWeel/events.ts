import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';

export const spinEvent = createAnalyticsEvents('spin_the_wheel', {
  CARD_CLICKED: 'card_clicked',
  SPIN_CLICKED: 'spin_clicked',
  AD_COMPLETED: 'ad_completed',
  PRIZE_SPINNED: 'prize_spinned',
  CLAIM_CLICKED: 'claim_clicked',
});

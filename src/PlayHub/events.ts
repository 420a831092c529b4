/*
 * Defines the analytics events of the hub under the play_hub group.
 */
import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';

export const playHubEvent = createAnalyticsEvents('play_hub', {
  HOME_PROMO_CARD_CLICKED: 'home_promo_card_clicked',
  CARD_CLICKED: 'card_clicked',
});

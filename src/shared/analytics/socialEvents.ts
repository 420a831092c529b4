/*
 * Builds a table of one event: CTA_CLICKED gives "social_screen_card_clicked".
 */
import { createAnalyticsEvents } from './createAnalyticsEventCreator';

export const socialEvent = createAnalyticsEvents('social', {
  CTA_CLICKED: 'screen_card_clicked',
});

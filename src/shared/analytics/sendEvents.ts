/*
 * Builds the frozen table of sending events. The prefix keeps "send_welcome_overlay_viewed" apart
 * from the overlay event of the request group.
 */
import { createAnalyticsEvents } from './createAnalyticsEventCreator';

export const sendEvent = createAnalyticsEvents('send', {
  WELCOME_OVERLAY_VIEWED: 'welcome_overlay_viewed',
  HOME_VIEWED: 'home_viewed',
  ADDRESS_INPUT_CLICKED: 'address_input_clicked',
  ADDRESS_INPUT_FOUND: 'address_input_found',
  SUMMARY_LEARNMORE_CLICKED: 'summary_learnmore_clicked',
  SUMMARY_CLICKED: 'summary_clicked',
  SUMMARY_SOCIAL_CLICKED: 'summary_social_clicked',
  ADDRESS_SEARCHED: 'address_searched',
});

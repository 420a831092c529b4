/*
 * Builds the frozen table of crowdsourcing events, whose keys can differ from the names:
 * TERMS_READ gives "crowdsource_terms_pop_up", SHARE_TWITTER gives "crowdsource_share_social".
 */
import { createAnalyticsEvents } from './createAnalyticsEventCreator';

export const crowdsourceEvent = createAnalyticsEvents('crowdsource', {
  CAST_SUBMISSION: 'cast_submission',
  VIEW_RESULTS: 'view_results',
  VIEW_ANALYTICS: 'view_analytics',
  TERMS_READ: 'terms_pop_up',
  SWIPE_TO_ESTIMATE: 'swipe_to_estimate',
  SHARE_TWITTER: 'share_social',
  CLICKED_CURRENCY_BUTTON: 'clicked_currency_button',
  CLICKED_ADDITIONAL_DATA: 'clicked_additional_data',
  SUBMITTED_ADDITIONAL_DATA: 'submitted_additional_data',
});

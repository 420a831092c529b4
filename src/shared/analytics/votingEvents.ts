import { createAnalyticsEvents } from './createAnalyticsEventCreator';

export const votingEvent = createAnalyticsEvents('vote', {
  CAST_VOTE: 'cast_vote',
  VIEW_RESULTS: 'view_results',
  TERMS_READ: 'terms_pop_up',
  SWIPE_TO_VOTE: 'swipe_to_vote',
  SHARE_TWITTER: 'share_social',
  REMINDER_CLOSE: 'reminder_close',
  REMINDER_DISMISS: 'reminder_dismiss',
});

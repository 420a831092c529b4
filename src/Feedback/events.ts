import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';

export const feedbackEvent = createAnalyticsEvents('feedback', {
  VIEW: 'viewed',
  CHOSE: 'chosen',
  CLOSE: 'closed',
  RECEIVE: 'received',
});

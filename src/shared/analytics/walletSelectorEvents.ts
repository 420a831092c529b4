import { createAnalyticsEvents } from './createAnalyticsEventCreator';

export const walletSelectorEvent = createAnalyticsEvents('wallet_selector', {
  request_opened: 'request_opened',
  request_closed: 'request_closed',
  request_approved: 'request_approved',
  request_completed: 'request_completed',
  request_failed: 'request_failed',
});

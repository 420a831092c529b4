import { createAnalyticsEvents } from './createAnalyticsEventCreator';

/** Events of the application as a whole. */
export const event = createAnalyticsEvents('app', {
  APP_OPENED: 'opened',
  APP_LAUNCHED: 'launched',
  LOST_PRIVATE_KEY: 'lost_private_key',
  BALANCE_UPDATED: 'balance_updated',
  TAB_CLICKED: 'tab_bar_clicked',
  SCREEN_VIEWED: 'screen_viewed',
  PUSH_NOTIFICATION_RECEIVED: 'push_notification_received',
  PUSH_NOTIFICATION_CLICKED: 'push_notification_clicked',
  APP_RENDER_ERROR: 'render_error',
  ADD_KEY_FLOW_STARTED: 'add_key_flow_started',
  ADD_KEY_TRANSACTION_SIGNED: 'add_key_transaction_signed',
  ADD_KEY_TRANSACTION_SUBMITTED: 'add_key_transaction_submitted',
  ADD_KEY_POLLING_STARTED: 'add_key_polling_started',
  ADD_KEY_POLLING_SUCCEDED: 'add_key_polling_succeded',
  ADD_KEY_POLLING_FAILED: 'add_key_polling_failed',
  DEEPLINK_RECEIVED: 'deeplink_received',
});

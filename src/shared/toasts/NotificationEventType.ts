/** The kind of a notification. Push messages carry it as "event-type". */
export const NotificationEventType = {
  DEFAULT: 'default',
  SUCCESS: 'success',
  FAILURE: 'failure',
  TOP_UP: 'top_up',
  TRADE_FAILED: 'trade_failed',
  TRADE_COMPLETED: 'trade_completed',
} as const;
export type NotificationEventType = (typeof NotificationEventType)[keyof typeof NotificationEventType];

/** The kind of a notification. Push messages carry it as "event-type"; only the app itself says that it is in doubt. */
export const NotificationEventType = {
  DEFAULT: 'default',
  SUCCESS: 'success',
  FAILURE: 'failure',
  IN_DOUBT: 'in_doubt',
  TOP_UP: 'top_up',
  TRADE_FAILED: 'trade_failed',
  TRADE_COMPLETED: 'trade_completed',
} as const;
export type NotificationEventType = (typeof NotificationEventType)[keyof typeof NotificationEventType];

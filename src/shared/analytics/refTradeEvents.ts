import { createAnalyticsEvents } from './createAnalyticsEventCreator';

/** What users do with swaps on the partner's page. */
export const refTradeEvent = createAnalyticsEvents('ref_trade', {
  START_TRADING_CLICKED: 'start_trading_clicked',
  RECEIVED_TRANSACTION: 'received_transaction',
  TRANSACTION_APPROVED: 'transaction_approved',
  TRANSACTION_COMPLETED: 'transaction_completed',
  TRANSACTION_FAILED: 'transaction_failed',
  TRANSACTION_REJECTED: 'transaction_rejected',
});

/*
 * Creates the widget's analytics events under `meta_txn`, for callers to use by key.
 */
import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';

export const events = createAnalyticsEvents('meta_txn', {
  SWIPED: 'swiped',
  EXECUTION_FAILED: 'execution_failed',
  WHAT_ARE_PROMOS_CLICKED: 'what_are_promos_clicked',
});

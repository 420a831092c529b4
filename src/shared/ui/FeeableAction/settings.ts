import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

const debugMode = featureFlag('feature_meta_txns_debug_mode', false);
/** Milliseconds in which the server learns of a watched ad. */
const adDelay = featureFlag('feature_meta_txns_ad_delay', 2000);
const skipAds = featureFlag('feature_gas_fee_skip_ads', false);

export function useDebug() {
  return { isDebugMode: useFeatureFlag(debugMode), delayAfterAd: useFeatureFlag(adDelay) };
}

/** Whether a press on the offer counts as a watched ad, without one. */
export const useCanSkipAds = () => useFeatureFlag(skipAds);

export const events = createAnalyticsEvents('meta_txn', {
  SWIPED: 'swiped',
  EXECUTION_FAILED: 'execution_failed',
  WHAT_ARE_PROMOS_CLICKED: 'what_are_promos_clicked',
});

import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

const debugMode = featureFlag('feature_meta_txns_debug_mode', false);
/** Milliseconds in which the server learns of a watched ad. */
const adDelay = featureFlag('feature_meta_txns_ad_delay', 2000);

export function useDebug() {
  return { isDebugMode: useFeatureFlag(debugMode), delayAfterAd: useFeatureFlag(adDelay) };
}

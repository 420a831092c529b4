import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

const skipAds = featureFlag('feature_gas_fee_skip_ads', false);

/** Whether a press on the offer counts as a watched ad, without one. */
export const useCanSkipAds = () => useFeatureFlag(skipAds);

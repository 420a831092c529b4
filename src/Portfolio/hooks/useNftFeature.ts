/*
 * Reads the `feature_nft` flag, which is declared here with `false`.
 */
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

const feature_nft = featureFlag('feature_nft', false);

export const useNftFeature = () => useFeatureFlag(feature_nft);

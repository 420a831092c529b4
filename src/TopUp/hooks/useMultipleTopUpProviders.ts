/*
 * Reads the flag that decides whether several top-up providers are offered.
 */
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { feature_multiple_top_up_providers } from '../flags';

export const useMultipleTopUpProviders = () => useFeatureFlag(feature_multiple_top_up_providers);

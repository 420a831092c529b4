/*
 * Tells components whether the feature flag for NFT battles is on.
 */
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { feature_nft_battle } from '../flags';

export const useNftBattle = () => useFeatureFlag(feature_nft_battle);

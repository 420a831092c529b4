import { featureFlag } from 'src/shared/store/config/featureFlag';

/** The Hero game exists in the app. */
export const feature_nft_battle = featureFlag('feature_nft_battle', false);
/** This user may play. */
export const feature_hero_access = featureFlag('feature_hero_access', false);
/** Energy can be refilled by watching an ad. */
export const feature_nft_ad_refill = featureFlag('feature_nft_ad_refill', false);
/** The lowest build number that may play. */
export const feature_nft_battle_min_version = featureFlag('feature_nft_battle_min_version', 0);
export const feature_nft_maintenance_screen = featureFlag<{ title?: string; message?: string }>(
  'feature_nft_maintenance_screen',
);
/** Players can battle their friends. */
export const feature_nft_friends_battles = featureFlag('feature_nft_friends_battles', true);

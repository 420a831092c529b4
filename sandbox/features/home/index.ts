/*
 * Joins the endpoints of the home screen with its flags. The promo's link, rate and limit describe
 * the Sprint jar of the grow catalogue, so they have to change along with it.
 */
import type { Feature } from '../../world/Feature';
import { mintingPauses } from './mintingPauses';
import { screenBlocks, screenBlocksControl } from './screenBlocks';

export const home: Feature = {
  endpoints: [...mintingPauses, ...screenBlocks],
  control: screenBlocksControl,
  flags: {
    roziv_wallet_screen_blocks_enabled: true,
    feature_vaz_premium_promo_enabled: true,
    feature_grow_promo_deeplink: '/grow/product/sprint_30d_18apy',
    feature_grow_promo_apy: 18,
    feature_grow_promo_limited: true,
    feature_special_reward_id: 105,
  },
};

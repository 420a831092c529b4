import { featureFlag } from 'src/shared/store/config/featureFlag';
import type { Id } from 'src/utils/ids';

export const feature_trivia_api_access = featureFlag('feature_trivia_api_access', false);
export const feature_trivia_promo_pool_id = featureFlag<Id>('feature_trivia_promo_pool_id');
export const feature_wallet_trivia_join_after_start_enabled = featureFlag<boolean>(
  'feature_wallet_trivia_join_after_start_enabled',
);
/** Whoever can't pay the entry fee is also offered the wheel of fortune. */
export const feature_trivia_spin_the_wheel_enabled = featureFlag(
  'feature_trivia_spin_the_wheel_enabled',
  false,
);

import { featureFlag } from 'src/shared/store/config/featureFlag';
import type { PrizeSection } from './store/records';

export const feature_wallet_spin_the_wheel = featureFlag('feature_wallet_spin_the_wheel', false);
/** 0: no limit. */
export const feature_spin_the_wheel_max_spins = featureFlag('feature_spin_the_wheel_max_spins', 0);
/** In their order around the wheel. */
export const feature_spin_the_wheel_values = featureFlag<PrizeSection[]>('feature_spin_the_wheel_values', []);
/** It is only shown: the claim carries no fee. */
export const feature_spin_the_wheel_fee = featureFlag('feature_spin_the_wheel_fee', 0.1);

import { featureFlag } from 'src/shared/store/config/featureFlag';
import type { PrizeSection } from './store/records';

export const feature_wallet_spin_the_wheel = featureFlag('feature_wallet_spin_the_wheel', false);
/** 0: no limit. */
export const feature_spin_the_wheel_max_spins = featureFlag('feature_spin_the_wheel_max_spins', 0);
/** The wheel's prizes, in their order around it. */
export const feature_spin_the_wheel_values = featureFlag<PrizeSection[]>('feature_spin_the_wheel_values', []);
/** The fee that is shown. A claim carries none. */
export const feature_spin_the_wheel_fee = featureFlag('feature_spin_the_wheel_fee', 0.1);

import type { Condition } from 'src/shared/navigation/types';
import { featureFlag } from 'src/shared/store/config/featureFlag';
import { hasActiveDeposit } from './store/cacheSelectors';

export const growV2 = featureFlag('feature_grow_l1_v2', false);
const forcedMaintenance = featureFlag('feature_jars_maintenance_mode_forced', false);
const legacyMaintenance = featureFlag('feature_jars_maintenance_mode', false);

/**
 * Maintenance is for everybody, or for those who still hold a legacy deposit. While it lasts, the routes of the jars'
 * operations don't exist.
 */
export const getAreJarsOpen: Condition = (state) =>
  !forcedMaintenance.select(state) && !(legacyMaintenance.select(state) && hasActiveDeposit(state));

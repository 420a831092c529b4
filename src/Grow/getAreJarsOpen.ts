import type { Condition } from 'src/shared/navigation/types';
import { featureFlag } from 'src/shared/store/config/featureFlag';

const forcedMaintenance = featureFlag('feature_jars_maintenance_mode_forced', false);

/** While the jars are under maintenance, the routes of their operations don't exist. */
export const getAreJarsOpen: Condition = (state) => !forcedMaintenance.select(state);

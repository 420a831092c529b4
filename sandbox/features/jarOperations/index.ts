import type { Feature } from '../../world/Feature';
import { operations } from './operations';

export const jarOperations: Feature = {
  operations,
  flags: {
    feature_meta_txns: { jarsStake: true, jarsRestake: true, jarsWithdraw: true },
    feature_jars_restake_all_growable_widget: true,
    // What "MAX" keeps back: enough for the relayer's fee, also where idle jars are emptied first.
    feature_jars_gas_fees_stake: 2,
  },
};

import { useMemo } from 'react';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

const feature_fee_value = featureFlag('feature_fee_value', 0);
const feature_fee_fixed = featureFlag('feature_fee_fixed', 0);

/** What a direct transfer of Roziv costs: a share of the amount, and a fixed part on top. */
export function useFeeValue() {
  const rate = useFeatureFlag(feature_fee_value);
  const fixed = useFeatureFlag(feature_fee_fixed);
  return useMemo(() => ({ rate, fixed }), [rate, fixed]);
}

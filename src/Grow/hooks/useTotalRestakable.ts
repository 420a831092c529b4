/*
 * Tells whether idle jars can be refilled and totals their principals, payout and expected profit.
 * Products named by a feature flag are passed to the selector, which sets this apart from the hook
 * for a single category.
 */
import { useMemo } from 'react';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { sum } from 'src/utils/lists';
import { getJarProfit, getPayout } from '../model/maths';
import type { Jar } from '../model/records';
import { getTotalRestakableJarsSelector } from '../store/jarListSelectors';
import { createSelectorHook } from './createSelectorHook';
import { useDeFiJarsConfig } from './useDeFiJarsConfig';
import { useMaxAPYProduct } from './useMaxAPYProduct';

const forcedProductIds = featureFlag<string[]>('feature_grow_force_restakable_jar_ids', []);

const useRestakableJars = createSelectorHook(getTotalRestakableJarsSelector);

/** Whether idle jars may be refilled, what lies in them and what one more term would bring. */
export function useTotalRestakable() {
  const restakableJars = useRestakableJars(useFeatureFlag(forcedProductIds));
  const { isRestakeAllEnabled, isImprovedRestaking } = useDeFiJarsConfig();
  const best = useMaxAPYProduct();

  return useMemo(() => {
    // With improved restaking, all jars are reckoned at the one best product, whatever they were
    // in before; otherwise each is reckoned at its own.
    const profitOf = (jar: Jar) => getJarProfit(jar, isImprovedRestaking ? best : jar.product).human;
    // The jars are listed even when `canRestake` is false, so callers must look at the flag and
    // not at the length of the list.
    return {
      canRestake: isRestakeAllEnabled && restakableJars.length > 0,
      restakableJars,
      potentialProfit: sum(restakableJars, profitOf).toFixed(4),
      principals: sum(restakableJars, ({ principal_amount }) => principal_amount.human).toFixed(4),
      /** What there is to spend once they are emptied. */
      payout: getPayout(restakableJars),
    };
  }, [best, isImprovedRestaking, isRestakeAllEnabled, restakableJars]);
}

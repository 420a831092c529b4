/*
 * Collects the feature flags that steer the jars into one object, so that a component reads its
 * whole configuration from the store at once. The flags are declared at module level, one selector
 * reads them all from the same state, and the hook subscribes a component to the result.
 */
import type { RootState } from 'src/App/store/rootReducer';
import { featureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { isEqual } from 'src/utils/isEqual';
import { growV2 } from '../flags';

/**
 * The two rates work together: with 1000 and 60,000 milliseconds the live interest ticks 60 times
 * between two reloads.
 */
const precision = featureFlag('feature_jars_amount_precision', 6);
const fakeUpdateRate = featureFlag('feature_jars_fake_update_rate', 1000);
const actualUpdateRate = featureFlag('feature_jars_actual_update_rate', 60_000);
const smoothComponent = featureFlag('feature_jars_new_interests_component', false);
const emptyAll = featureFlag('feature_jars_empty_all', false);
const zeroScreenRewards = featureFlag('feature_jars_zero_screen_rewards', true);
const zeroScreenOnboarding = featureFlag('feature_jars_zero_screen_onboarding', false);
const improvedRestaking = featureFlag('feature_grow_improved_restaking', false);
const restakeAll = featureFlag('feature_jars_restake_all', false);
const stakeFee = featureFlag('feature_jars_gas_fees_stake', 0);
const restakeFee = featureFlag('feature_jars_gas_fees_restake', 0);
const unstakeFee = featureFlag('feature_jars_gas_fees_unstake', 0);

/**
 * Builds a new object, with a new `gasFees` inside it, at each call. Two results are therefore
 * different by reference even when no flag has changed.
 */
const getJarsConfig = (state: RootState) => ({
  isGrowV2: growV2.select(state),
  /** Decimals of the live interest. */
  precision: precision.select(state),
  /** Milliseconds between two ticks of the live interest. */
  fakeUpdateRate: fakeUpdateRate.select(state),
  /** Milliseconds between two reloads of the jars and the steps. */
  actualUpdateRate: actualUpdateRate.select(state),
  isSmoothComponentEnabled: smoothComponent.select(state),
  isEmptyAllEnabled: emptyAll.select(state),
  zeroScreenRewards: zeroScreenRewards.select(state),
  zeroScreenOnboarding: zeroScreenOnboarding.select(state),
  /** Refilling all jars moves them into the product with the highest rate. */
  isImprovedRestaking: improvedRestaking.select(state),
  isRestakeAllEnabled: restakeAll.select(state),
  gasFees: {
    stake: stakeFee.select(state),
    restake: restakeFee.select(state),
    unstake: unstakeFee.select(state),
  },
});

/**
 * Without `isEqual` the default comparison by reference would find a change after every action,
 * and draw each component that uses the hook again.
 */
export const useDeFiJarsConfig = () => useAppSelector(getJarsConfig, isEqual);

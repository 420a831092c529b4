/*
 * Finds the step product that a feature flag names and gives the user's rates for yesterday, today
 * and tomorrow. All three rates pass through `useRate`, which holds them between zero and the
 * product's highest rate.
 */
import type { RootState } from 'src/App/store/rootReducer';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { getProductApy } from '../model/maths';
import type { JarProduct } from '../model/records';
import { getStepsRate } from '../store/jarsSelectors';
import { getJarProductById } from '../store/productSelectors';
import {
  getTodayRewardRateSelector,
  getTomorrowRewardRateSelector,
  getYesterdayRewardRateSelector,
} from '../store/stepSelectors';

const stepperProductId = featureFlag<string>('feature_jars_stepper_product_id');
const rateFromContract = featureFlag('feature_jars_step_rate_based_on_contract', false);

const getStepperProduct = (state: RootState) =>
  getJarProductById(stepperProductId.select(state) ?? '')(state);
/**
 * The ceiling in `useRate`: when it is 12, a rate of 15 shows as 12, one of 8 stays 8, and one of
 * -1 shows as 0.
 */
const getMaxApy = (state: RootState) => getProductApy(getStepperProduct(state));

/** The product whose rate follows the user's steps. */
export const useStepperJarProduct = (): JarProduct | undefined => useAppSelector(getStepperProduct);
export const useStepperJarMaxApy = (): number => useAppSelector(getMaxApy);

/** In percent a year, and never more than the product pays. */
const useRate = (getRate: (state: RootState) => number) =>
  useAppSelector((state) => Math.max(0, Math.min(getRate(state), getMaxApy(state))));

export const useYesterdayRate = () => useRate(getYesterdayRewardRateSelector);
/**
 * The flag only chooses the selector. `useRate` is called either way, so the order of hooks stays
 * the same when the flag changes.
 */
export const useCurrentRate = () =>
  useRate(useFeatureFlag(rateFromContract) ? getStepsRate : getTodayRewardRateSelector);
export const useTomorrowRate = () => useRate(getTomorrowRewardRateSelector);

import { allOf, toReading, type Reading } from 'src/shared/store/reading';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getTotalInterest } from '../chain/interestReads';
import { growApi } from '../store/growApi';
import { getTotalJars } from '../store/jarListSelectors';
import { getHasInterestFailed, getIsInterestRead } from '../store/jarsSelectors';

/** All that the sums of the jars are made of. Deposits count only with their products. */
export const useJarReads = () => [
  growApi.endpoints.getJars.useQuery(),
  growApi.endpoints.getDeposits.useQuery(),
  growApi.endpoints.getJarProducts.useQuery(),
];

/** Until it is known, the sums of the jars are a part of the truth, and would look like a loss. */
export const useJarsReading = (): Reading => allOf(...useJarReads().map(toReading));

/** What the contract owes. */
export function useInterestReading(): Reading {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector(getIsInterestRead);
  const hasFailed = useAppSelector(getHasInterestFailed) && !isKnown;
  return { isKnown, hasFailed, reload: () => dispatch(getTotalInterest()) };
}

/** Until it is known, the interest of all jars is a part of the truth: only the contract knows that of step jars. */
export function useInterestOfJarsReading(): Reading {
  const hasStepJar = useAppSelector((state) => getTotalJars(state).some(({ product }) => product?.score_cap));
  const jars = useJarsReading();
  const interest = useInterestReading();
  return hasStepJar ? allOf(jars, interest) : jars;
}

import { allOf, toReading, type Reading } from 'src/shared/store/reading';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getTotalInterest } from '../chain/interestReads';
import { growApi } from '../store/growApi';
import { getHasStepJar } from '../store/jarListSelectors';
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

/** Until it is known, the interest to be claimed is a part of the truth. Legacy deposits pay none. */
export function useClaimableInterestReading(): Reading {
  const hasStepJar = useAppSelector(getHasStepJar);
  const jars = toReading(growApi.endpoints.getJars.useQuery());
  const interest = useInterestReading();
  return hasStepJar ? allOf(jars, interest) : jars;
}

/** The same of all interest, deposits' too. */
export const useInterestOfJarsReading = (): Reading => allOf(useJarsReading(), useClaimableInterestReading());

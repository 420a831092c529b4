import { warm, type StartUpHook, type WarmUp } from 'src/shared/startUp';
import { useJarsInterestUpdating } from './hooks/useJarsInterestUpdating';
import { useJarsTotalInterest } from './hooks/useJarsTotalInterest';
import { STEPS_PERIODS } from './model/records';
import { growApi } from './store/growApi';

const { getDeposits, getJarProducts, getJars, getStepsHistory } = growApi.endpoints;

export const hooks: StartUpHook[] = [useJarsTotalInterest, useJarsInterestUpdating];

export const warmUp: WarmUp[] = [
  warm(getDeposits, undefined, { onlyWhenForced: true }),
  warm(getJarProducts, undefined),
  warm(getJars, undefined),
  ...STEPS_PERIODS.map((period) => warm(getStepsHistory, { period })),
];

import { useEffect, useRef } from 'react';
import { FRESH } from 'src/shared/api/fresh';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { useAppDispatch, type AppDispatch } from 'src/shared/store/hooks';
import { getInterestScore, getTotalInterest } from '../chain/interestReads';
import { STEPS_PERIODS } from '../model/records';
import { growApi } from '../store/growApi';
import { closeEmptiedElsewhere, reloadJars } from '../store/readsAfterPayment';
import { useDeFiJarsConfig } from './useDeFiJarsConfig';

/** A list that is still on its way is not asked for again. */
function reloadLists(dispatch: AppDispatch): void {
  for (const period of STEPS_PERIODS)
    void dispatch(growApi.endpoints.getStepsHistory.initiate({ period }, FRESH));
  void dispatch(reloadJars());
}

/** Reads the contract's figures at each start and return to the app, and the jars and steps all the while. */
export function useJarsTotalInterest(): void {
  const dispatch = useAppDispatch();
  const isSignedIn = useSignedIn();
  const { actualUpdateRate } = useDeFiJarsConfig();
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  useEffect(() => () => clearInterval(timer.current), [isSignedIn]);

  useRefreshWhileSignedIn(() => {
    void dispatch(getInterestScore());
    void dispatch(getTotalInterest());
    reloadLists(dispatch);
    void dispatch(closeEmptiedElsewhere());
    clearInterval(timer.current);
    timer.current = setInterval(() => reloadLists(dispatch), actualUpdateRate);
  }, actualUpdateRate);
}

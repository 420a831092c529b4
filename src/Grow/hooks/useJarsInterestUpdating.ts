import { useCallback, useLayoutEffect } from 'react';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useSetInterval } from 'src/shared/hooks/useSetInterval';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { getTotalJars } from '../store/jarListSelectors';
import { getOnChainInterest } from '../store/jarsSelectors';
import { jarsActions } from '../store/jarsSlice';
import { tickJars } from '../store/tickJars';
import { useDeFiJarsConfig } from './useDeFiJarsConfig';

/** Lets interest grow on screen between two reads of the chain. Its host is not drawn again for a tick. */
export function useJarsInterestUpdating(): void {
  const dispatch = useAppDispatch();
  const { fakeUpdateRate } = useDeFiJarsConfig();
  const tick = useCallback(() => dispatch(tickJars()), [dispatch]);
  useSetInterval(tick, fakeUpdateRate);

  // What has just been read counts at once: no total is drawn with the jars but without their interest.
  const jars = useAppSelector(getTotalJars);
  const onChainInterest = useAppSelector(getOnChainInterest);
  useLayoutEffect(() => {
    if (jars.length > 0) tick();
  }, [jars, onChainInterest, tick]);

  useAppState({
    didBecomeInactive() {
      dispatch(jarsActions.keepFigures());
      dispatch(saveNow());
    },
  });
}

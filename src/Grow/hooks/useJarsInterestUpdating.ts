import { useCallback } from 'react';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useSetInterval } from 'src/shared/hooks/useSetInterval';
import { useAppDispatch } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { jarsActions } from '../store/jarsSlice';
import { tickJars } from '../store/tickJars';
import { useDeFiJarsConfig } from './useDeFiJarsConfig';

/** Lets interest grow on screen between two reads of the chain. Its host is not drawn again for a tick. */
export function useJarsInterestUpdating(): void {
  const dispatch = useAppDispatch();
  const { fakeUpdateRate } = useDeFiJarsConfig();
  const tick = useCallback(() => dispatch(tickJars()), [dispatch]);
  useSetInterval(tick, fakeUpdateRate);

  useAppState({
    didBecomeInactive() {
      dispatch(jarsActions.keepFigures());
      dispatch(saveNow());
    },
  });
}

import { useCallback, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { createSpareTask } from 'platform/spareTime/createSpareTask';
import type { RootState } from 'src/App/store/rootReducer';

/**
 * Like `useAppSelector`, for a figure that changes all the time: its changes are drawn in spare time, where the
 * store's own are drawn at once. A drawing for any other reason has the newest value. Keep `select`'s identity.
 */
export function useRunningFigure<Figure>(select: (state: RootState) => Figure): Figure {
  const store = useStore<RootState>();
  const subscribe = useCallback(
    (redraw: () => void) => {
      let last = select(store.getState());
      const redrawing = createSpareTask(redraw);
      const unsubscribe = store.subscribe(() => {
        const next = select(store.getState());
        if (next === last) return;
        last = next;
        redrawing.plan();
      });
      return () => {
        unsubscribe();
        redrawing.callOff();
      };
    },
    [select, store],
  );
  return useSyncExternalStore(subscribe, () => select(store.getState()));
}

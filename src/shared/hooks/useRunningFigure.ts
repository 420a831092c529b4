import { startTransition, useEffect, useReducer } from 'react';
import { useStore } from 'react-redux';
import { createSpareTask } from 'platform/spareTime/createSpareTask';
import type { RootState } from 'src/App/store/rootReducer';

/**
 * Like `useAppSelector`, for a figure that changes all the time: its changes are drawn in spare time and in slices,
 * where the store's own are drawn at once. A drawing for any other reason has the newest value. Keep `select`'s identity.
 */
export function useRunningFigure<Figure>(select: (state: RootState) => Figure): Figure {
  const store = useStore<RootState>();
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const figure = select(store.getState());

  useEffect(() => {
    const drawing = createSpareTask(() => startTransition(redraw));
    const check = () => select(store.getState()) !== figure && drawing.plan();
    check();
    const unsubscribe = store.subscribe(check);
    return () => {
      unsubscribe();
      drawing.callOff();
    };
  }, [figure, select, store]);

  return figure;
}

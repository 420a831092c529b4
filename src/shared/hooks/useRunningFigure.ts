import { startTransition, useEffect, useReducer } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from 'src/App/store/rootReducer';

/**
 * Like `useAppSelector`, for a figure that changes all the time: its changes are drawn between frames, where the
 * store's own are drawn at once. A drawing for any other reason has the newest value.
 */
export function useRunningFigure<Figure>(select: (state: RootState) => Figure): Figure {
  const store = useStore<RootState>();
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const figure = select(store.getState());

  useEffect(() => {
    const check = () => select(store.getState()) !== figure && startTransition(redraw);
    check();
    return store.subscribe(check);
  }, [figure, select, store]);

  return figure;
}

import { NavigationContext } from '@react-navigation/native';
import { startTransition, use, useLayoutEffect, useReducer } from 'react';
import { useStore } from 'react-redux';
import { createSpareTask } from 'platform/spareTime/createSpareTask';
import { isSpareWork } from 'platform/spareTime/spareWork';
import type { RootState } from 'src/App/store/rootReducer';

/**
 * Like `useAppSelector`, for a figure that ticks: what a tick changes is drawn in spare time, in slices, and only on the
 * screen in front; any other change at once. Keep `select`'s identity.
 */
export function useRunningFigure<Figure>(select: (state: RootState) => Figure): Figure {
  const store = useStore<RootState>();
  const screen = use(NavigationContext);
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const figure = select(store.getState());

  useLayoutEffect(() => {
    const drawing = createSpareTask(() => startTransition(redraw));
    const check = () => {
      if (select(store.getState()) === figure) return;
      if (!isSpareWork()) redraw();
      else if (screen?.isFocused() ?? true) drawing.plan();
    };
    check();
    const unsubscribe = store.subscribe(check);
    const stopListening = screen?.addListener('focus', check);
    return () => {
      unsubscribe();
      stopListening?.();
      drawing.callOff();
    };
  }, [figure, screen, select, store]);

  return figure;
}

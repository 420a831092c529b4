import { useMount } from 'src/shared/hooks/useMount';
import { useAppStore } from 'src/shared/store/hooks';
import { readPromotedPool } from '../store/promotedPool';
import { triviaActions } from '../store/triviaSlice';

/** Longer than one screen takes to give way to the next. */
const CLOSING_TIME = 1000;

/** Runs in each screen of trivia: while one is open, nothing takes the pool from under it. */
export function useTriviaOpen(): void {
  const store = useAppStore();
  useMount(() => {
    store.dispatch(triviaActions.screenOpened());
    return () => {
      setTimeout(() => {
        store.dispatch(triviaActions.screenClosed());
        if (!store.getState().trivia.openScreens) void readPromotedPool(store);
      }, CLOSING_TIME);
    };
  });
}

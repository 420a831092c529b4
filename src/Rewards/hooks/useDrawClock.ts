import { useEffect } from 'react';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getNextDrawTime } from '../store/rewardsSelectors';
import { getDrawsCheckedAt, rewardsActions } from '../store/rewardsSlice';

// Timers overflow after 24 days, and then fire at once.
const LONGEST_WAIT = 24 * 60 * 60_000;

/** Tells the store when a draw ends, so that lists and statuses follow without an answer of the server. */
export function useDrawClock(): void {
  const dispatch = useAppDispatch();
  const nextDraw = useAppSelector(getNextDrawTime);
  const checkedAt = useAppSelector(getDrawsCheckedAt);

  useEffect(() => {
    if (nextDraw === undefined) return;
    const wait = Math.min(Math.max(nextDraw + 1 - Date.now(), 1), LONGEST_WAIT);
    const timer = setTimeout(() => dispatch(rewardsActions.setDrawsCheckedAt(Date.now())), wait);
    return () => clearTimeout(timer);
  }, [dispatch, nextDraw, checkedAt]);

  // Timers stand still while the phone sleeps.
  useAppState({ didBecomeActive: () => dispatch(rewardsActions.setDrawsCheckedAt(Date.now())) });
}

import { useReducer } from 'react';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { useAppSelector } from 'src/shared/store/hooks';
import { getPool } from '../store/triviaSelectors';

/** Timers can't wait for longer. */
const LONGEST_WAIT = 2 ** 31 - 1;

/** Draws its host again when the pool opens, and when it closes: what can be done then depends on the clock. */
export function useRedrawAtMoments(): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const quiz = useAppSelector(getPool)?.quiz;
  const next = [quiz?.opens_at, quiz?.closes_at]
    .map((moment) => (moment ?? 0) * 1000 - Date.now())
    .find((wait) => wait > 0);
  useTimeout(redraw, next === undefined ? undefined : Math.min(next, LONGEST_WAIT));
}

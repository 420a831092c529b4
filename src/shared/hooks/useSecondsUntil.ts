import { useMemo } from 'react';
import { useTimer } from './useTimer';

/** Counts down to a moment, given in seconds since the epoch. 0 once it has passed, and without one. */
export const useSecondsUntil = (moment: number | undefined): number =>
  useTimer(useMemo(() => (moment ? moment - Date.now() / 1000 : 0), [moment]));

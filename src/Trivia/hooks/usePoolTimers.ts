import { useMemo } from 'react';
import { useTimer } from 'src/shared/hooks/useTimer';
import { useAppSelector } from 'src/shared/store/hooks';
import { getPool } from '../store/triviaSelectors';
import { secondsTillEnd, secondsTillStart } from '../store/triviaStatus';

/** Never negative. */
export interface Countdown {
  totalSeconds: number;
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

function useCountdown(getSeconds: typeof secondsTillStart): Countdown {
  const pool = useAppSelector(getPool);
  const left = useTimer(useMemo(() => getSeconds(pool) ?? 0, [getSeconds, pool]));
  return {
    totalSeconds: left,
    days: Math.floor(left / 86_400),
    hours: Math.floor(left / 3600) % 24,
    minutes: Math.floor(left / 60) % 60,
    seconds: left % 60,
  };
}

/** Until the pool opens. */
export const useStartTimer = () => useCountdown(secondsTillStart);
/** Until the pool closes. */
export const useEndTimer = () => useCountdown(secondsTillEnd);

import { useMemo } from 'react';
import { useTimer } from 'src/shared/hooks/useTimer';
import { useAppSelector } from 'src/shared/store/hooks';
import { splitDuration } from 'src/utils/splitDuration';
import { getPool } from '../store/triviaSelectors';
import { secondsTillEnd, secondsTillStart } from '../store/triviaStatus';

/** The time that is left, never negative. */
function useCountdown(getSeconds: typeof secondsTillStart) {
  const pool = useAppSelector(getPool);
  const left = useTimer(useMemo(() => getSeconds(pool) ?? 0, [getSeconds, pool]));
  return { totalSeconds: left, ...splitDuration(left) };
}

/** The time until the pool opens. */
export const useStartTimer = () => useCountdown(secondsTillStart);
/** The time until the pool closes. */
export const useEndTimer = () => useCountdown(secondsTillEnd);

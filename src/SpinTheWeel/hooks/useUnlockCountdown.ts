import { useEffect, useEffectEvent, useRef } from 'react';
import { useSecondsUntil } from 'src/shared/hooks/useSecondsUntil';
import { splitDuration } from 'src/utils/splitDuration';
import { useSpinTheWheel } from './useSpinTheWheel';

/** The time until the wheel can be spun again, while there is some. Tells once when it has run out. */
export function useUnlockCountdown(onFinish: () => void) {
  const { spinWillUnlockAt, startedAt, canMakeASpin } = useSpinTheWheel();
  const left = useSecondsUntil(spinWillUnlockAt);
  const finish = useEffectEvent(onFinish);
  const told = useRef<number>(undefined);

  useEffect(() => {
    if (left > 0 || !startedAt || told.current === spinWillUnlockAt) return;
    told.current = spinWillUnlockAt;
    finish();
  }, [left, spinWillUnlockAt, startedAt]);

  if (canMakeASpin || left <= 0) return undefined;
  const { allHours, minutes, seconds } = splitDuration(left);
  return { hours: allHours, minutes, seconds };
}

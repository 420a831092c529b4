import { useEffect, useEffectEvent, useRef } from 'react';
import { useSecondsUntil } from 'src/shared/hooks/useSecondsUntil';
import { splitDuration } from 'src/utils/splitDuration';
import { useSpinTheWheel } from './useSpinTheWheel';

const MINUTE = 60_000;

/**
 * The time until the wheel can be spun again, while there is some. Tells when it has run out, and once more a minute later
 * if the server still keeps the wheel locked.
 */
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

  const isOverdue = left <= 0 && startedAt !== undefined && !canMakeASpin;
  useEffect(() => {
    if (!isOverdue) return;
    const timer = setTimeout(() => finish(), MINUTE);
    return () => clearTimeout(timer);
  }, [isOverdue]);

  if (canMakeASpin || left <= 0) return undefined;
  const { allHours, minutes, seconds } = splitDuration(left);
  return { hours: allHours, minutes, seconds };
}

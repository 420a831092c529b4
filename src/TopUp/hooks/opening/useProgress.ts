import { useCallback, useEffect } from 'react';
import { Easing, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

/** A value that runs evenly from 0 to 1, once it is started. */
export function useProgress(duration: number) {
  const progress = useSharedValue(0);
  const start = useCallback(
    () => progress.set(withTiming(1, { duration, easing: Easing.linear })),
    [duration, progress],
  );
  return [progress, start] as const;
}

/** Runs from 0 to 1 in each period, without end. */
export function useCycle(period: number) {
  const cycle = useSharedValue(0);
  useEffect(
    () => cycle.set(withRepeat(withTiming(1, { duration: period, easing: Easing.linear }), -1)),
    [cycle, period],
  );
  return cycle;
}

/** From 0 to 1, fast at first. */
export function easeOut(part: number) {
  'worklet';
  return 1 - (1 - Math.min(Math.max(part, 0), 1)) ** 3;
}

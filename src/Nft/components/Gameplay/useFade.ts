import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** In milliseconds. */
const FADE = 1000;

/** Shows or hides a part of the field: slowly, as a phase of the run ends, or at once. */
export function useFade(isShown: boolean, isSlow: boolean) {
  const opacity = useSharedValue(isShown ? 1 : 0);
  useEffect(() => {
    const next = isShown ? 1 : 0;
    opacity.set(isSlow ? withTiming(next, { duration: FADE }) : next);
  }, [opacity, isShown, isSlow]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}

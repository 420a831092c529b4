import { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import type { Progress } from './types';

/** Fades in what appears in the last fifth of the reveal. */
export const useFadeIn = (reveal: Progress) =>
  useAnimatedStyle(() => ({ opacity: interpolate(reveal.get(), [0, 0.8, 1], [0, 0, 1]) }));

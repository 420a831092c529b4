import { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { rem } from 'src/shared/design';
import { easeOut, useCycle, useProgress } from './useProgress';

export const PACK = { width: rem(220), height: rem(323) };

/** The pack hovers. Shaken, it trembles ever harder and swells, and is still just before the cut. */
export function useFloatingAnimation() {
  const cycle = useCycle(2600);
  const [shake, triggerShakeAnimation] = useProgress(1420);
  const animatedStyle = useAnimatedStyle(() => {
    const angle = cycle.get() * 2 * Math.PI;
    const calm = 1 - shake.get();
    const tremor = interpolate(shake.get(), [0, 0.88, 1], [0, 1, 0]) * Math.sin(shake.get() ** 1.5 * 80);
    return {
      transform: [
        { translateX: tremor * 6 },
        { translateY: Math.sin(angle) * 10 * calm },
        { rotate: `${Math.cos(angle) * 2 * calm + tremor * 3.5}deg` },
        { scale: 1 + 0.1 * shake.get() ** 2 },
      ],
    };
  });
  return { animatedStyle, triggerShakeAnimation };
}

const useSliceStyle = (progress: SharedValue<number>, direction: 1 | -1) =>
  useAnimatedStyle(() => {
    const way = easeOut(progress.get()) * direction;
    return {
      opacity: interpolate(progress.get(), [0, 0.45, 1], [1, 1, 0]),
      transform: [
        { translateX: way * PACK.width * 0.4 },
        { translateY: way * PACK.height * 1.3 },
        { rotate: `${way * 26}deg` },
      ],
    };
  });

export function useSliceAnimation() {
  const [progress, triggerSliceAnimation] = useProgress(1100);
  return {
    slice1Style: useSliceStyle(progress, -1),
    slice2Style: useSliceStyle(progress, 1),
    triggerSliceAnimation,
  };
}

/** The gleam on the pack's edge swings across its middle like a blade, and dies away. */
export function useBlurAnimation({ rotate, scale }: { rotate: `${number}deg`; scale: number }) {
  const [progress, triggerBlurAnimation] = useProgress(600);
  const angle = parseFloat(rotate);
  const blurStyle = useAnimatedStyle(() => {
    const swing = easeOut(progress.get() * 3.5);
    return {
      opacity: interpolate(progress.get(), [0, 0.1, 0.45, 1], [0.45, 1, 1, 0]),
      transform: [
        { translateX: swing * PACK.width * 0.48 },
        { rotate: `${swing * angle}deg` },
        { scale: 1 + swing * (scale - 1) },
      ],
    };
  });
  return { blurStyle, triggerBlurAnimation };
}

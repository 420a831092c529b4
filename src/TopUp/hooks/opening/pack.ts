import { useCallback } from 'react';
import { interpolate } from 'react-native-reanimated';
import { usePlay } from 'platform/play';
import { rem } from 'src/shared/design';
import { easeOut } from './easeOut';

export const PACK = { width: rem(220), height: rem(323) };

function hovering(progress: number) {
  'worklet';
  const angle = progress * 2 * Math.PI;
  return { translateY: Math.sin(angle) * 10, rotate: Math.cos(angle) * 2 };
}

function shaking(progress: number) {
  'worklet';
  const tremor = interpolate(progress, [0, 0.88, 1], [0, 1, 0]) * Math.sin(progress ** 1.5 * 80);
  return { translateX: tremor * 6, rotate: tremor * 3.5, scale: 1 + 0.1 * progress ** 2 };
}

/** The pack hovers. Shaken, it trembles ever harder and swells, and stops trembling just before the cut. */
export function useFloatingAnimation() {
  const animatedStyle = usePlay(2600, hovering, { isEndless: true });
  const shakeStyle = usePlay(1420, shaking, { steps: 64 });
  return { animatedStyle, shakeStyle, triggerShakeAnimation: shakeStyle.start };
}

const useSlice = (direction: 1 | -1) =>
  usePlay(1100, (progress) => {
    'worklet';
    const way = easeOut(progress) * direction;
    return {
      opacity: interpolate(progress, [0, 0.45, 1], [1, 1, 0]),
      translateX: way * PACK.width * 0.4,
      translateY: way * PACK.height * 1.3,
      rotate: way * 26,
    };
  });

export function useSliceAnimation() {
  const [slice1Style, slice2Style] = [useSlice(-1), useSlice(1)];
  const triggerSliceAnimation = useCallback(() => {
    slice1Style.start();
    slice2Style.start();
  }, [slice1Style, slice2Style]);
  return { slice1Style, slice2Style, triggerSliceAnimation };
}

/** The gleam on the pack's edge swings across its middle like a blade, and dies away. */
export function useBlurAnimation({ rotate, scale }: { rotate: `${number}deg`; scale: number }) {
  const angle = parseFloat(rotate);
  const blurStyle = usePlay(600, (progress) => {
    'worklet';
    const swing = easeOut(progress * 3.5);
    return {
      opacity: interpolate(progress, [0, 0.1, 0.45, 1], [0.45, 1, 1, 0]),
      translateX: swing * PACK.width * 0.48,
      rotate: swing * angle,
      scale: 1 + swing * (scale - 1),
    };
  });
  return { blurStyle, triggerBlurAnimation: blurStyle.start };
}

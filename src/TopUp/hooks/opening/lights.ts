import { useCallback } from 'react';
import { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { easeOut, useCycle, useProgress } from './useProgress';

export function useRotationAnimation(period: number) {
  const turn = useCycle(period);
  return { rotationStyle: useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get() * 360}deg` }] })) };
}

export function useOpacityAnimation() {
  const opacity = useSharedValue(0);
  return {
    style: useAnimatedStyle(() => ({ opacity: opacity.get() })),
    triggerOpacityAnimation: useCallback(
      (target: number, duration: number) => opacity.set(withTiming(target, { duration })),
      [opacity],
    ),
  };
}

const GATHERING_TIME = 1600;
const BURST_TIME = 1100;

/** Light gathers in the pack while it shakes, and bursts out as it tears. */
export function useExplosionAnimation() {
  const [progress, triggerExplosionAnimation] = useProgress(GATHERING_TIME + BURST_TIME);
  const style = useAnimatedStyle(() => {
    const time = progress.get() * (GATHERING_TIME + BURST_TIME);
    const gathered = Math.min(time / GATHERING_TIME, 1);
    const burst = Math.max(time - GATHERING_TIME, 0) / BURST_TIME;
    return {
      opacity: burst > 0 ? 1 - burst ** 2 : interpolate(gathered, [0, 0.3, 0.9, 1], [0, 0.5, 0.8, 0.3]),
      transform: [
        { scale: 1.1 - 0.9 * gathered ** 2 + 1.2 * easeOut(burst) },
        { rotate: `${gathered ** 2 * 30}deg` },
      ],
    };
  });
  return { style, triggerExplosionAnimation };
}

export function useSpinningFadeInZoomInAnimation() {
  const [progress, triggerSpinningFadeIn] = useProgress(800);
  const style = useAnimatedStyle(() => ({
    opacity: easeOut(progress.get() * 2),
    transform: [
      { scale: 0.2 + progress.get() + 4 * progress.get() ** 4 },
      { rotate: `${easeOut(progress.get()) * 180 - 180}deg` },
    ],
  }));
  return { style, triggerSpinningFadeIn };
}

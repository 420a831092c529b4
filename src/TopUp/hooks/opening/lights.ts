import { interpolate } from 'react-native-reanimated';
import { usePlay } from 'platform/play';
import { easeOut } from './easeOut';

function turning(progress: number) {
  'worklet';
  return { rotate: progress * 360 };
}

export const useRotationAnimation = (period: number) => ({
  rotationStyle: usePlay(period, turning, { isEndless: true, steps: 1 }),
});

export function fadingIn(opacity: number) {
  'worklet';
  return { opacity };
}

export function useOpacityAnimation() {
  const style = usePlay(1, fadingIn, { steps: 1 });
  return { style, triggerOpacityAnimation: style.start };
}

const GATHERING_TIME = 1600;
const BURST_TIME = 1100;

function dimming(progress: number) {
  'worklet';
  return { opacity: interpolate(progress, [0, 0.75, 1], [1, 1, 0]) };
}

/** The dust is gone when the light has gathered. */
export function useDimmingAnimation() {
  const style = usePlay(GATHERING_TIME, dimming, { steps: 4 });
  return { style, triggerDimming: style.start };
}

function exploding(progress: number) {
  'worklet';
  const time = progress * (GATHERING_TIME + BURST_TIME);
  const gathered = Math.min(time / GATHERING_TIME, 1);
  const burst = Math.max(time - GATHERING_TIME, 0) / BURST_TIME;
  return {
    opacity: burst > 0 ? 1 - burst ** 2 : interpolate(gathered, [0, 0.3, 0.9, 1], [0, 0.5, 0.8, 0.3]),
    scale: 1.1 - 0.9 * gathered ** 2 + 1.2 * easeOut(burst),
  };
}

/** Light gathers in the pack while it shakes, and bursts out as it tears. */
export function useExplosionAnimation() {
  const style = usePlay(GATHERING_TIME + BURST_TIME, exploding, { steps: 27 });
  return { style, triggerExplosionAnimation: style.start };
}

function sparking(progress: number) {
  'worklet';
  return {
    opacity: easeOut(progress * 2),
    scale: 0.2 + progress + 4 * progress ** 4,
    rotate: easeOut(progress) * 180 - 180,
  };
}

export function useSpinningFadeInZoomInAnimation() {
  const style = usePlay(800, sparking);
  return { style, triggerSpinningFadeIn: style.start };
}

import type { ViewStyle } from 'react-native';
import { css, linear, type CSSStyle } from 'react-native-reanimated';

export const SPRING = { mass: 1, damping: 35, stiffness: 400 };
const SETTLING_TIME = 300;
export const LEAVING_TIME = 400;

/** How much of its way the spring has covered after so many seconds. */
function getSpringProgress(time: number): number {
  const decay = SPRING.damping / 2;
  const frequency = Math.sqrt(SPRING.stiffness - decay ** 2);
  const swing = Math.cos(frequency * time) + (decay / frequency) * Math.sin(frequency * time);
  return 1 - Math.exp(-decay * time) * swing;
}

const SAMPLES = 20;
const springCurve = linear(
  ...Array.from({ length: SAMPLES }, (_, sample) =>
    getSpringProgress((SETTLING_TIME / 1000) * (sample / (SAMPLES - 1))),
  ),
);

const createSlide = (distance: number) => {
  const away = { transform: [{ translateY: distance }] };
  const into: CSSStyle<ViewStyle> = {
    animationName: css.keyframes({ from: away }),
    animationDuration: SETTLING_TIME,
    animationTimingFunction: springCurve,
  };
  const outOf: CSSStyle<ViewStyle> = {
    animationName: css.keyframes({ to: away }),
    animationDuration: LEAVING_TIME,
    animationFillMode: 'forwards',
  };
  return { into, outOf };
};

const slides = new Map<number, ReturnType<typeof createSlide>>();

/**
 * Styles that slide a character into its place from so far below, or out of it. They run beside the app's logic,
 * and all characters of one height share them.
 */
export function getSlide(distance: number) {
  const slide = slides.get(distance) ?? createSlide(distance);
  slides.set(distance, slide);
  return slide;
}

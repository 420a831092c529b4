import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import Animated, { cubicBezier, LinearTransition, type CSSStyle } from 'react-native-reanimated';
import { LEAVING_TIME, SPRING, SPRING_CURVE, SPRING_TIME } from './spring';
import type { GlidingView as Gliding, IsPutAway, SlidingView as Sliding } from './types';

const toNewPlace = LinearTransition.springify()
  .mass(SPRING.mass)
  .damping(SPRING.damping)
  .stiffness(SPRING.stiffness);

export const GlidingView: Gliding = (props) => <Animated.View {...props} layout={toNewPlace} />;

const getSlide = (from: number, to: number): CSSStyle<ViewStyle> => ({
  animationName: { from: { transform: [{ translateY: from }] }, to: { transform: [{ translateY: to }] } },
  animationDuration: to ? LEAVING_TIME : SPRING_TIME,
  animationTimingFunction: to ? 'ease' : cubicBezier(...SPRING_CURVE),
  animationFillMode: 'forwards',
});

export const SlidingView: Sliding = ({ from = 0, to = 0, style, ...props }) => {
  const [slide] = useState(() => (from || to ? getSlide(from, to) : undefined));
  // Most views never move and do without an animated one.
  return slide ? <Animated.View {...props} style={[style, slide]} /> : <View {...props} style={style} />;
};

/** Phones draw nothing on a screen that is put away. */
export const isPutAway: IsPutAway = () => false;

/** Phones move a view without painting it again. */
export const movedOften: ViewStyle = {};
export const paintedWhole: ViewStyle = {};

/** Phones lay out only what has changed. */
export const laidOutAlone: ViewStyle = { flex: 1 };

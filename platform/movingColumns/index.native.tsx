import { useEffect, useId } from 'react';
import Animated, {
  Easing,
  useAnimatedProps,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { toStop } from '../toStop';
import type { Column, MovingColumns as Moving } from './types';

const AnimatedPath = Animated.createAnimatedComponent(Path);

export const MovingColumns: Moving = ({ columns, gradient, start, end, ...props }) => {
  const clock = useSharedValue(start);
  useEffect(() => {
    clock.set(start);
    clock.set(withTiming(end, { duration: end - start, easing: Easing.linear }));
  }, [clock, start, end]);
  return (
    <Svg {...props}>
      {columns.map((column, index) => (
        <Shape key={index} {...column} {...gradient} clock={clock} />
      ))}
    </Svg>
  );
};

function Shape({
  colors,
  getOutline,
  bottom,
  top,
  clock,
}: Column & { bottom: number; top: number; clock: SharedValue<number> }) {
  const id = useId();
  const outline = useAnimatedProps(() => ({ d: getOutline(clock.get()) }));
  return (
    <>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={bottom} x2={0} y2={top}>
          <Stop offset={0} {...toStop(colors[0])} />
          <Stop offset={1} {...toStop(colors[1])} />
        </LinearGradient>
      </Defs>
      <AnimatedPath animatedProps={outline} fill={`url(#${id})`} />
    </>
  );
}

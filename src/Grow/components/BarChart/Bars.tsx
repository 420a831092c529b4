import { useEffect, useId } from 'react';
import Animated, { useAnimatedProps, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { getBarKey, getBarLeft, getMaximum, type BarData, type Slots } from './BarData';

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** Leaves some air above the tallest bar. */
const HEADROOM = 1.05;
const RISING_TIME = 200;
const STAGGER = 20;

export function Bars({ data, height, ...slots }: Slots & { data: readonly BarData[]; height: number }) {
  const maximum = getMaximum(data);
  return data.map((bar, index) => {
    const h = maximum && (bar.value / (HEADROOM * maximum)) * height;
    return (
      <Bar
        key={getBarKey(bar)}
        index={index}
        x={getBarLeft(index, slots)}
        y={height - h}
        w={slots.barWidth}
        h={h}
        r={bar.cornerRadius}
        colors={bar.colors}
      />
    );
  });
}

/** Phones take a stop's opacity only apart from its colour. */
const toStop = (color: string) => ({
  stopColor: color.slice(0, 7),
  stopOpacity: parseInt(color.slice(7) || 'ff', 16) / 255,
});

type BarProps = Record<'index' | 'x' | 'y' | 'w' | 'h' | 'r', number> & Pick<BarData, 'colors'>;

function Bar({ index, x, y, w, h, r: wanted, colors: [bottom, top] }: BarProps) {
  const fill = useId();
  const r = Math.min(wanted, w / 2, h);
  // The share of the bar that is still below the baseline.
  const sunk = useSharedValue(1);
  useEffect(
    () => sunk.set(withDelay(index * STAGGER, withTiming(0, { duration: RISING_TIME }))),
    [index, sunk],
  );

  // The outline moves, not the bar: its fill stays where it is.
  const outline = useAnimatedProps(() => {
    const upper = y + h * sunk.get();
    const right = x + w;
    return {
      d: `M${x + r} ${upper}H${right - r}Q${right} ${upper} ${right} ${upper + r}V${upper + h}H${x}V${upper + r}Q${x} ${upper} ${x + r} ${upper}Z`,
    };
  });
  return (
    <>
      <Defs>
        <LinearGradient id={fill} gradientUnits="userSpaceOnUse" x1={0} y1={220} x2={0} y2={96}>
          <Stop offset={0} {...toStop(bottom)} />
          <Stop offset={1} {...toStop(top)} />
        </LinearGradient>
      </Defs>
      <AnimatedPath animatedProps={outline} fill={`url(#${fill})`} testID="bar" />
    </>
  );
}

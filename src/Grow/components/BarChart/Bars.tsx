import { useEffect, useId, useState } from 'react';
import Animated, {
  Easing,
  useAnimatedProps,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { getBarKey, getBarLeft, getMaximum, type BarData, type Slots } from './BarData';

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** Leaves some air above the tallest bar. */
const HEADROOM = 1.05;
const RISING_TIME = 200;
const STAGGER = 20;
const ease = Easing.inOut(Easing.quad);

interface Bar {
  /** Its outline, before and after the one figure that changes: the height of its top. */
  start: string;
  rest: string;
  y: number;
  h: number;
  /** When it begins to rise, by the chart's clock. */
  risesAt: number;
}

/** One clock raises all bars, and those of the same colours are one path: a frame changes little, however many they are. */
export function Bars({ data, height, ...slots }: Slots & { data: readonly BarData[]; height: number }) {
  const keys = data.map(getBarKey);
  const [rise, setRise] = useState({ keys, standing: [] as string[], start: 0, end: getEnd(0, keys) });
  if (keys.some((key) => !rise.keys.includes(key))) {
    setRise({ keys, standing: rise.keys, start: rise.end, end: getEnd(rise.end, keys) });
  }

  // It never goes back, so that new bars are below the baseline from their first drawing on.
  const clock = useSharedValue(0);
  useEffect(() => {
    clock.set(rise.start);
    clock.set(withTiming(rise.end, { duration: rise.end - rise.start, easing: Easing.linear }));
  }, [clock, rise]);

  const maximum = getMaximum(data);
  const fills = new Map<string, { colors: BarData['colors']; bars: Bar[] }>();
  data.forEach((bar, index) => {
    const { value, colors, cornerRadius } = bar;
    const w = slots.barWidth;
    const h = maximum && (value / (HEADROOM * maximum)) * height;
    const x = getBarLeft(index, slots);
    const r = Math.min(cornerRadius, w / 2, h);
    const risesAt = rise.standing.includes(getBarKey(bar)) ? -Infinity : rise.start + index * STAGGER;
    const fill = fills.get(colors.join()) ?? { colors, bars: [] };
    fill.bars.push({ start: `M${round(x + r)} `, rest: traceFromTop(x, w, h, r), y: height - h, h, risesAt });
    fills.set(colors.join(), fill);
  });
  return [...fills].map(([key, fill]) => <Fill key={key} {...fill} clock={clock} />);
}

const getEnd = (start: number, keys: string[]) => start + (keys.length - 1) * STAGGER + RISING_TIME;

/** Long figures take long to write and to read. */
function round(points: number) {
  'worklet';
  return Math.round(points * 10) / 10;
}

function traceFromTop(left: number, width: number, height: number, radius: number) {
  const [x, top, side, r] = [round(left), round(width - 2 * radius), round(height - radius), round(radius)];
  return `h${top}q${r} 0 ${r} ${r}v${side}H${x}v${-side}q0 ${-r} ${r} ${-r}Z`;
}

function getOutline({ start, rest, y, h, risesAt }: Bar, time: number) {
  'worklet';
  const risen = ease(Math.min(Math.max((time - risesAt) / RISING_TIME, 0), 1));
  return start + round(y + h * (1 - risen)) + rest;
}

/** Phones take a stop's opacity only apart from its colour. */
const toStop = (color: string) => ({
  stopColor: color.slice(0, 7),
  stopOpacity: parseInt(color.slice(7) || 'ff', 16) / 255,
});

interface FillProps extends Pick<BarData, 'colors'> {
  bars: Bar[];
  clock: SharedValue<number>;
}

function Fill({ bars, colors: [bottom, top], clock }: FillProps) {
  const id = useId();
  // The outlines move, not the bars: their fill stays where it is.
  const outlines = useAnimatedProps(() => {
    const time = clock.get();
    return { d: bars.map((bar) => getOutline(bar, time)).join('') };
  });
  return (
    <>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={220} x2={0} y2={96}>
          <Stop offset={0} {...toStop(bottom)} />
          <Stop offset={1} {...toStop(top)} />
        </LinearGradient>
      </Defs>
      <AnimatedPath animatedProps={outlines} fill={`url(#${id})`} testID="bars" />
    </>
  );
}

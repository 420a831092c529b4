/*
 * Turns the data into columns whose outlines depend on the time, and leaves the drawing to
 * MovingColumns. The bars' keys decide which of them are new; useRise gives these a span of the
 * clock to rise in. Each column's getOutline then finds how far its bar is up at a given time.
 */
import { useState } from 'react';
import { Easing } from 'react-native-reanimated';
import { MovingColumns } from 'platform/movingColumns';
import type { Column } from 'platform/movingColumns/types';
import { getBarKey, getBarLeft, getMaximum, type BarData, type Slots } from './BarData';

const RISING_TIME = 200;
const STAGGER = 20;
/** The tallest bar leaves a little air above it. */
const AIR = 1.05;
const GRADIENT = { bottom: 220, top: 96 };
const ease = Easing.inOut(Easing.quad);

interface Props extends Slots {
  data: readonly BarData[];
  width: number;
  height: number;
}

export function Bars({ data, width, height, ...slots }: Props) {
  const { start, end, standing } = useRise(data.map(getBarKey));
  const maximum = getMaximum(data);
  const { barWidth: w, barSpacing } = slots;

  const columns = data.map((bar, index): Column => {
    const x = getBarLeft(index, slots);
    // In a height of 210 with a maximum of 100, a value of 50 gives 100 and the tallest bar 200.
    // If all values are 0, the check avoids 0 / 0, whose NaN would spoil the path.
    const h = maximum && (bar.value / (AIR * maximum)) * height;
    // A radius above half the width or the height would give the path's straight parts negative
    // lengths.
    const r = Math.min(bar.cornerRadius, w / 2, h);
    // Vertical steps are all relative, so a new starting height moves the whole outline without
    // reshaping it.
    const fromTop = `h${w - 2 * r}q${r} 0 ${r} ${r}v${h - r}H${x}v${r - h}q0 ${-r} ${r} ${-r}Z`;
    const toTop = `M${x + r} `;
    // With -Infinity the passed share is 1 at any time, so a standing bar is drawn whole at once.
    // In a first set, the bar at index 3 starts at 60 and is up at 260.
    const risesAt = standing.includes(getBarKey(bar)) ? -Infinity : start + index * STAGGER;
    const getOutline = (time: number) => {
      'worklet';
      const risen = ease(Math.min(Math.max((time - risesAt) / RISING_TIME, 0), 1));
      return risen > 0 ? toTop + (height - h * risen) + fromTop : '';
    };
    // The column is the whole slot, so neighbours meet without a gap: with bars of 12 and spaces
    // of 8, index 2 has x = 44 and left = 40.
    return { left: x - barSpacing / 2, width: w + barSpacing, colors: bar.colors, getOutline };
  });

  return <MovingColumns {...{ width, height, columns, start, end }} gradient={GRADIENT} testID="bars" />;
}

/** One clock raises all new bars. It never goes back, so they are below the baseline from their first drawing on. */
function useRise(keys: string[]) {
  // Until the last bar is up: 7 bars take 6 * 20 + 200 = 320.
  const duration = (keys.length - 1) * STAGGER + RISING_TIME;
  const [rise, setRise] = useState({ keys, standing: [] as string[], start: 0, end: duration });
  // State set while rendering makes React render again before the children, and then no key is
  // new, which ends the loop. Keys that merely vanish change nothing, so a bar that returns before
  // any new one comes doesn't rise again.
  if (keys.some((key) => !rise.keys.includes(key))) {
    setRise({ keys, standing: rise.keys, start: rise.end, end: rise.end + duration });
  }
  return rise;
}

import { useMemo, useState } from 'react';
import { Animated } from 'react-native';

interface Size {
  width: number;
  height: number;
}

/**
 * A ring that grows from the outline of something by `spread` and fades, once in each period. Gives the loop for the
 * caller to start, and the ring's style once the size is known.
 */
export function usePulse(spread: number, period: number, { width, height }: Size) {
  const [value] = useState(() => new Animated.Value(0));
  const loop = useMemo(
    // The native driver can't animate sizes and borders.
    () => Animated.loop(Animated.timing(value, { toValue: 1, duration: period, useNativeDriver: false })),
    [period, value],
  );
  const style = useMemo(() => {
    if (!width || !height) return undefined;
    const between = (from: number, to: number) =>
      value.interpolate({ inputRange: [0, 1], outputRange: [from, to], extrapolate: 'clamp' });
    return {
      top: between(0, -spread),
      start: between(0, -spread),
      width: between(width, width + 2 * spread),
      height: between(height, height + 2 * spread),
      borderWidth: between(0, spread),
      opacity: between(1, 0),
    };
  }, [height, spread, value, width]);
  return [loop, style] as const;
}

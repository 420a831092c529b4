import { useMemo, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier, type SharedValue } from 'react-native-reanimated';
import { locales } from 'platform/locales';
import { usePauseWhile } from 'platform/pausing';
import { useIsAfterStart } from 'src/shared/afterStart';

/** Most of the way is soon done, so that a slide can be read while it settles. */
const settling = cubicBezier(0.25, 1, 0.5, 1);

export interface Covering {
  /** The slides wait while something lies over them. */
  isCovered?: Readonly<SharedValue<boolean>>;
}

interface Props extends Covering {
  first: ReactNode;
  second: ReactNode;
  width: number;
  /** Milliseconds for which a slide rests, and for which it moves. */
  interval: number;
  duration: number;
  loop: boolean;
}

/** Two slides in turn. It is one animation, which runs without the app's scripts. */
export function RateCarousel({ first, second, width, interval, duration, loop, isCovered }: Props) {
  const isAfterStart = useIsAfterStart();
  const strip = useRef<View>(null);
  usePauseWhile(strip, isCovered);
  const motion = useMemo(() => {
    const slides = loop ? 2 : 1;
    const cycle = Math.max(1, interval + duration) * slides;
    const at = (time: number) => `${((100 * time) / cycle).toFixed(2)}%`;
    const show = (slide: number) => ({
      transform: [{ translateX: slide * (locales.isRTL() ? width : -width) }],
    });
    const back = loop ? { [at(cycle / 2)]: show(1), [at(cycle / 2 + interval)]: show(1) } : {};
    return {
      animationName: { from: show(0), [at(interval)]: show(0), ...back, to: show(slides) },
      animationDuration: cycle,
      animationTimingFunction: settling,
      animationIterationCount: loop ? 'infinite' : 1,
      animationFillMode: 'forwards',
    } as const;
  }, [duration, interval, loop, width]);

  return (
    <Animated.View ref={strip} style={[styles.strip, { width: 3 * width }, motion]}>
      <View style={styles.slide}>{first}</View>
      <View style={styles.slide}>{isAfterStart && second}</View>
      <View aria-hidden style={styles.slide}>
        {isAfterStart && loop && first}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: { flex: 1, flexDirection: 'row', pointerEvents: 'none' },
  slide: { flex: 1 },
});

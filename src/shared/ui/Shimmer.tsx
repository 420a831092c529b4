import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { buildSettings } from 'platform/buildSettings';
import { LinearGradient } from 'platform/gradient';
import { Colors } from 'src/shared/design';

const CLEAR = 'rgba(255, 255, 255, 0)';

interface Props {
  /** How long one sweep takes, in milliseconds. */
  duration?: number;
  /** What the sweep is measured in; by default the parent's width. */
  width?: number;
  /** How far the light starts before the middle and ends behind it, in widths. */
  shift?: number;
  colors?: readonly [string, string, ...string[]];
  locations?: readonly [number, number, ...number[]];
}

/** A band of light that sweeps across its parent, which clips it. */
export function Shimmer({
  duration = 2500,
  width,
  shift = 0.5,
  colors = [CLEAR, Colors.white30, CLEAR],
  locations = [0.42, 0.5, 0.58],
}: Props) {
  const sweep = useMemo(() => {
    const at = (widths: number) => ({
      transform: [{ translateX: width ? widths * width : (`${widths * 100}%` as const) }],
    });
    return {
      animationName: { from: at(-shift), to: at(shift) },
      animationDuration: duration,
      animationTimingFunction: 'linear',
      animationIterationCount: buildSettings.isE2E ? 2 : 'infinite',
      animationFillMode: 'both',
    } as const;
  }, [duration, shift, width]);

  return (
    <Animated.View style={[styles.fill, sweep]}>
      <LinearGradient {...{ colors, locations }} start={leftMiddle} end={rightMiddle} style={styles.fill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});

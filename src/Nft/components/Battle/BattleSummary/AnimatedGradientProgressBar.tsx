/*
 * Draws a rounded track whose fill takes its width from one shared value and its final look from
 * another. Both are read in animated styles, so the bar moves without a new render.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';
import type { Progress } from './types';

interface Props {
  fillAnimationProgress: Progress;
  fadeAnimationProgress: Progress;
  /** The winner's bar turns gold at the end, any other runs empty. */
  isWinner: boolean;
  colors: readonly [string, string];
  style?: StyleProp<ViewStyle>;
}

/** A side's points. */
export function AnimatedGradientProgressBar({
  fillAnimationProgress,
  fadeAnimationProgress,
  isWinner,
  colors,
  style,
}: Props) {
  // The last opacity of two layers: a winner's fill stays at 1 while gold rises over it, any other
  // fill falls to 0 and gold never shows.
  const end = isWinner ? 1 : 0;
  // A progress of 0.25 gives a width of 25%. Nothing fades until 0.8; at 0.9 a loser's fill is at
  // 0.5.
  const filled = useAnimatedStyle(() => ({
    width: `${fillAnimationProgress.get() * 100}%`,
    opacity: interpolate(fadeAnimationProgress.get(), [0, 0.8, 1], [1, 1, end]),
  }));
  const golden = useAnimatedStyle(() => ({
    opacity: interpolate(fadeAnimationProgress.get(), [0, 0.8, 1], [0, 0, end]),
  }));
  const ends = { start: leftMiddle, end: rightMiddle };
  return (
    <View style={[styles.track, style]}>
      <Animated.View style={[styles.fill, filled]}>
        <LinearGradient colors={colors} {...ends} style={styles.color} />
        <Animated.View style={[StyleSheet.absoluteFill, golden]}>
          <LinearGradient colors={['#F19540', '#FFDF74']} {...ends} style={styles.color} />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const ROUND = 999;
const styles = StyleSheet.create({
  track: { height: rem(17), padding: rem(4), borderRadius: ROUND, backgroundColor: Colors.white5 },
  fill: { height: '100%', borderRadius: ROUND, overflow: 'hidden' },
  color: { flex: 1 },
});

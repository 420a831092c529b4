/*
 * Draws a rounded track filled to the width of a shared value, with a pink and a green layer lying
 * over each other. A second shared value, ripeness, fades from one layer to the other when the bar
 * becomes full. Both run in animated styles, so the bar moves without rendering again. A disabled
 * bar shows a plain gradient over its whole length instead.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { Colors, pinkGradient, rem } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';

/**
 * In milliseconds. The green starts 300 ms after the bar is full and is complete at 800 ms.
 */
const FADE_DELAY = 300;
const FADE_DURATION = 500;

interface Props {
  /** How full the bar is, from 0 to 1. */
  value: SharedValue<number>;
  /** There is nothing to reach any more. */
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Pink on its way, and green once it is full. */
export function LevelProgressBar({ value, isDisabled = false, style }: Props) {
  // A bar that is full from the start is green at once, without a fade.
  const ripeness = useSharedValue(value.get() === 1 ? 1 : 0);
  useAnimatedReaction(
    () => value.get() === 1,
    (isFull, wasFull) => {
      if (isFull === wasFull) return;
      // Reanimated passes null as the previous result on the first run, so that run sets the
      // colour without animating. Falling below full also sets it at once, which ends a fade still
      // under way.
      const isFirst = wasFull === null;
      if (!isFull || isFirst) ripeness.set(isFull ? 1 : 0);
      else ripeness.set(withDelay(FADE_DELAY, withTiming(1, { duration: FADE_DURATION })));
    },
  );
  // Held at 100% so that the fill cannot leave its track; 0.875 becomes 87.5%.
  const filled = useAnimatedStyle(() => ({ width: `${Math.min(value.get(), 1) * 100}%` }));
  // The two opacities add up to 1, so pink goes as green comes.
  const growing = useAnimatedStyle(() => ({ opacity: 1 - ripeness.get() }));
  const ripe = useAnimatedStyle(() => ({ opacity: ripeness.get() }));

  return (
    <View style={[styles.track, style]} testID={heroScreen.levelProgressBar}>
      {isDisabled ? (
        <LinearGradient
          colors={[Colors.white10, Colors.white]}
          start={leftMiddle}
          end={rightMiddle}
          style={styles.fill}
        />
      ) : (
        <Animated.View style={[styles.filled, filled]}>
          <Animated.View style={[styles.fill, styles.pinkGlow, growing]}>
            <LinearGradient colors={pinkGradient} style={styles.fill} />
          </Animated.View>
          <Animated.View style={[styles.fill, styles.greenGlow, ripe]}>
            <LinearGradient
              colors={['#3CD6EE', '#5AEAB2']}
              start={leftMiddle}
              end={rightMiddle}
              style={styles.fill}
            />
          </Animated.View>
        </Animated.View>
      )}
    </View>
  );
}

/**
 * Larger than half of any height used here, which gives fully round ends.
 */
const ROUND = 999;
const styles = StyleSheet.create({
  track: { height: rem(12), borderRadius: ROUND, backgroundColor: Colors.white10 },
  filled: { height: '100%' },
  fill: { ...StyleSheet.absoluteFill, borderRadius: ROUND },
  pinkGlow: { boxShadow: '0 0 10px rgba(255, 86, 160, 0.75)' },
  greenGlow: { boxShadow: '0 0 10px rgba(87, 232, 186, 0.5)' },
});

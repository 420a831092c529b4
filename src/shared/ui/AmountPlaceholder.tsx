import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Colors, rem } from 'src/shared/design';

/** Holds the place of a figure that isn't whole yet. Its style gives it the figure's size. */
export const AmountPlaceholder = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Animated.View role="progressbar" aria-busy style={[styles.bar, motion.breathing, style]} />
);

const motion = css.create({
  breathing: {
    animationName: { from: { opacity: 1 }, to: { opacity: 0.45 } },
    animationDuration: '900ms',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  },
});

const styles = StyleSheet.create({
  bar: { width: rem(180), height: rem(40), borderRadius: rem(12), backgroundColor: Colors.white10 },
});

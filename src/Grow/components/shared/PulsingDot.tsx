/*
 * Draws a small round light that fades in and out, with a gradient for its face and an optional
 * halo. The two presets supply the colours as props to spread; the animation and the size are the
 * same for both.
 */
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { buildSettings } from 'platform/buildSettings';
import { LinearGradient, type LinearGradientProps } from 'platform/gradient';
import { rem } from 'src/shared/design';

interface Props extends LinearGradientProps {
  shadowColor?: string;
}

export const GREEN_DOT: Props = {
  colors: ['rgb(90, 234, 178)', 'rgb(62, 143, 112)'],
  shadowColor: 'rgba(90, 234, 178, 0.8)',
};
export const AMBER_DOT: Props = {
  colors: ['rgb(234, 185, 90)', 'rgb(161, 120, 41)'],
  shadowColor: 'rgba(234, 185, 90, 0.8)',
};

/**
 * `style` goes to the outer view, which carries the pulse and the halo, while the remaining props
 * go to the gradient.
 */
export const PulsingDot = ({ shadowColor, style, ...gradient }: Props) => (
  <Animated.View
    style={[motion.pulsing, styles.dot, !!shadowColor && { boxShadow: `0 0 8px ${shadowColor}` }, style]}
  >
    <LinearGradient {...gradient} style={styles.dot} />
  </Animated.View>
);

/**
 * Alternating runs of 800 ms make a full pulse last 1.6 s. In end-to-end tests it runs once, so
 * that the screen comes to rest.
 */
const motion = css.create({
  pulsing: {
    animationName: { from: { opacity: 0.2 }, to: { opacity: 1 } },
    animationDuration: '800ms',
    animationDirection: 'alternate',
    animationIterationCount: buildSettings.isE2E ? 1 : 'infinite',
  },
});

const styles = StyleSheet.create({ dot: { width: rem(8), height: rem(8), borderRadius: rem(4) } });

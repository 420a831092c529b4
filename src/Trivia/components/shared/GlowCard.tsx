/*
 * Wraps content in a rounded dark card with a gradient behind it. The gradient comes before the
 * children, so it is painted under them, and the caller's style comes last, so it can override the
 * card's own.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { rem } from 'src/shared/design';

/**
 * onLayout reaches the outer view, so it reports the size of the whole card, border included.
 */
interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  onLayout?: ComponentProps<typeof View>['onLayout'];
}

/** The dark card of trivia, under a slanting pink light. */
export const GlowCard = ({ children, style, ...props }: Props) => (
  <View {...props} style={[styles.card, style]}>
    <LinearGradient
      colors={['rgba(255, 96, 239, 0.2)', 'rgba(173, 0, 255, 0.2)', 'rgba(0, 10, 255, 0)']}
      locations={[0, 0.3, 1]}
      start={{ x: 0.2, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={StyleSheet.absoluteFill}
    />
    {children}
  </View>
);

/**
 * Clipping is needed for the rounded corners: the gradient fills the card as a plain rectangle.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: '#c78fff',
    borderRadius: rem(20),
    overflow: 'hidden',
    backgroundColor: '#0e030e',
  },
});

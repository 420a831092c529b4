import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';
import { falling, rising } from './looks';

/** The pale card on which the jars' operations show their figures. */
export const GlassCard = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <LinearGradient
    colors={['rgba(255, 255, 255, 0.15)', Colors.white10]}
    {...falling}
    style={[styles.card, style]}
  >
    {children}
  </LinearGradient>
);

/** Lies over a card of the given corner radius, and gives it a border that catches the light. */
export const GlassBorder = ({ radius }: { radius: number }) => (
  <GradientBorderedView
    colors={[Colors.white5, Colors.white30]}
    startPoint={rising.start}
    endPoint={rising.end}
    borderRadius={radius}
    style={styles.border}
  />
);

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: Colors.white5, borderRadius: rem(16), overflow: 'hidden' },
  border: { ...StyleSheet.absoluteFill, borderWidth: 1, pointerEvents: 'none' },
});

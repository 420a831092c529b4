/*
 * Draws a pressable row and, built on it, a button with an optional icon and a centred label. The
 * button passes its other props down to the row, which merges a given style after its own, so the
 * caller's fields win, and spreads the rest last, so a caller may also replace the role or the
 * press opacity.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem, TextStyles } from 'src/shared/design';

/** A row that can be pressed, on see-through white. */
export const FaintPlate = ({ children, style, ...props }: TouchableOpacityProps) => (
  <TouchableOpacity role="button" activeOpacity={0.7} style={[styles.plate, style]} {...props}>
    <LinearGradient colors={[Colors.white30, Colors.white10]} style={styles.fill} />
    {children}
  </TouchableOpacity>
);

/** The quiet full-width button beside a primary one. */
export const FaintButton = ({ icon, children, ...props }: TouchableOpacityProps & { icon?: ReactNode }) => (
  <FaintPlate {...props}>
    {icon}
    <TextStyles.CalloutL style={styles.label}>{children}</TextStyles.CalloutL>
  </FaintPlate>
);

/**
 * Clipping the overflow cuts the gradient to the rounded corners, and the negative zIndex keeps it
 * behind the children.
 */
const styles = StyleSheet.create({
  plate: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    minHeight: rem(48),
    paddingHorizontal: rem(16),
    paddingVertical: rem(12),
    borderRadius: rem(16),
    overflow: 'hidden',
  },
  fill: { ...StyleSheet.absoluteFill, zIndex: -1 },
  label: { flexShrink: 1, textAlign: 'center' },
});

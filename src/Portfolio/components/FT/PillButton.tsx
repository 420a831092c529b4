/*
 * Draws a pill-shaped gradient button in which one disabled flag drives the touch handling,
 * colours, outline and inner test id together. The content comes from the caller in both states.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { sendSummary } from 'src/shared/testIds';

const ENABLED = ['#7B1E5C', '#FF0D75'] as const;
/**
 * The same colour at both ends gives a flat fill, so the disabled state keeps the same gradient
 * component.
 */
const DISABLED = [Colors.darkPurple30, Colors.darkPurple30] as const;

interface Props {
  disabled: boolean;
  /**
   * Called without arguments: the press event is not passed on. If it is absent, an enabled button
   * does nothing.
   */
  onPress?: () => void;
  /** The button's text or, while it is disabled, the reason. */
  children: ReactNode;
}

export const PillButton = ({ disabled, onPress, children }: Props) => (
  <TouchableOpacity
    role="button"
    activeOpacity={0.8}
    disabled={disabled}
    onPress={() => onPress?.()}
    testID={sendSummary.button}
  >
    <LinearGradient
      colors={disabled ? DISABLED : ENABLED}
      start={leftMiddle}
      end={rightMiddle}
      style={[styles.pill, disabled && styles.outlined]}
    >
      <TextStyles.CalloutL
        style={[styles.title, disabled && styles.dim]}
        testID={disabled ? sendSummary.inactiveButton : sendSummary.activeButton}
      >
        {children}
      </TextStyles.CalloutL>
    </LinearGradient>
  </TouchableOpacity>
);

/**
 * The radius is half the minimum height, 28 of 56, which makes the ends round. A long reason can
 * still grow the pill taller.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: rem(56),
    justifyContent: 'center',
    paddingHorizontal: rem(20),
    paddingVertical: rem(6),
    borderRadius: rem(28),
  },
  outlined: { borderWidth: 1, borderColor: Colors.white10 },
  title: { textAlign: 'center' },
  dim: { color: Colors.white60 },
});

/*
 * Draws a rounded chip with an icon, a text and, if given, a second icon over a gradient. The look
 * picks the fill, border and text colour from one table, while the icons arrive already coloured
 * by the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';

/**
 * The constant assertion keeps the keys and colours literal, and the look prop takes its type from
 * the keys, so a new look needs only an entry here.
 */
const looks = {
  plain: {
    fill: ['rgba(255, 255, 255, 0.14)', 'rgba(255, 255, 255, 0.07)'],
    border: Colors.white10,
    text: Colors.white,
  },
  bright: {
    fill: ['rgba(255, 255, 255, 1)', 'rgba(255, 255, 255, 0.75)'],
    border: 'transparent',
    text: Colors.darkPurple,
  },
  good: {
    fill: ['rgba(90, 234, 178, 0.05)', 'rgba(90, 234, 178, 0.1)'],
    border: Colors.tealGreen10,
    text: Colors.tealGreen,
  },
  bad: {
    fill: ['rgba(255, 38, 38, 0.05)', 'rgba(255, 38, 38, 0.1)'],
    border: Colors.red10,
    text: Colors.lightRed,
  },
} as const;

interface Props {
  look?: keyof typeof looks;
  icon: ReactNode;
  endIcon?: ReactNode;
  /**
   * Decides whether the chip is a button: without it the role is dropped and touches are disabled.
   */
  onPress?: () => void;
  children: ReactNode;
}

/** Tells what has become of the address, or what can be done next. */
export function Chip({ look = 'plain', icon, endIcon, onPress, children }: Props) {
  const { fill, border, text } = looks[look];
  // The polite live region lets a screen reader that supports it announce a changed text without
  // cutting off what it is saying.
  return (
    <Animated.View
      entering={FadeInDown.duration(200)}
      exiting={FadeOutDown.duration(150)}
      style={styles.place}
    >
      <TouchableOpacity
        role={onPress ? 'button' : undefined}
        activeOpacity={0.7}
        disabled={!onPress}
        onPress={onPress}
      >
        <LinearGradient colors={fill} style={[styles.chip, { borderColor: border }]}>
          <View style={styles.icon}>{icon}</View>
          <TextStyles.CalloutM aria-live="polite" style={[styles.text, { color: text }]}>
            {children}
          </TextStyles.CalloutM>
          {endIcon}
        </LinearGradient>
      </TouchableOpacity>
    </Animated.View>
  );
}

/**
 * Both the chip and its text may shrink, so a long message wraps inside the row instead of running
 * past its edge.
 */
const styles = StyleSheet.create({
  place: { flexShrink: 1 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    minHeight: rem(44),
    paddingVertical: rem(6),
    paddingHorizontal: rem(12),
    borderWidth: 1,
    borderRadius: rem(14),
  },
  icon: { minWidth: rem(24), height: rem(24), alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1 },
});

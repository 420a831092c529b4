/*
 * Draws a pressable box with an icon and a line of text, and optionally a badge over its corner.
 * While disabled it is dimmed to 0.4, and this outranks the 0.5 of a press. A disabled action
 * still takes taps if it was given `onDisabledPress`, and only without one is the Pressable itself
 * disabled. Layout and test props pass through to the Pressable.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { homeScreen } from 'src/shared/testIds';
import { Badge } from './Badge';

const messages = {
  badge: { id: 'Dashboard.components.Dashboard.Action.badge', defaultMessage: 'Beta' },
};

interface Props extends Pick<ViewProps, 'onLayout' | 'testID'> {
  icon: ReactNode;
  /** Dims the action, and sends taps to `onDisabledPress`. */
  disabled?: boolean;
  badge?: boolean;
  /**
   * Not called while `disabled` is set.
   */
  onPress: () => void;
  onDisabledPress?: () => void;
  /**
   * Kept to a line that may shrink, as the box has a fixed height of 48.
   */
  children: ReactNode;
}

/** One of a row of money actions, which share the row's width. @shared */
export const Action = ({
  icon,
  disabled = false,
  badge,
  onPress,
  onDisabledPress,
  children,
  ...props
}: Props) => (
  <Pressable
    role="button"
    disabled={disabled && !onDisabledPress}
    onPress={disabled ? onDisabledPress : onPress}
    style={({ pressed }) => [styles.action, { opacity: disabled ? 0.4 : pressed ? 0.5 : 1 }]}
    {...props}
  >
    <View style={styles.box} testID={homeScreen.buttonIcon}>
      <View>{icon}</View>
      <FittedLine
        as={TextStyles.CalloutM}
        maxFontSizeMultiplier={1.3}
        style={styles.label}
        testID={homeScreen.label}
      >
        {children}
      </FittedLine>
    </View>
    {badge && <Badge message={messages.badge} style={styles.badge} />}
  </Pressable>
);

/**
 * The badge sticks out by 5 above and 3 at the end, so `action` must not clip its content. `flex:
 * 1` gives the actions of a row equal widths.
 */
const styles = StyleSheet.create({
  action: { flex: 1, borderRadius: rem(14) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(6),
    height: rem(48),
    paddingHorizontal: rem(4),
    borderRadius: rem(14),
    backgroundColor: Colors.white10,
  },
  label: { flexShrink: 1 },
  badge: { position: 'absolute', top: -rem(5), end: -rem(3) },
});

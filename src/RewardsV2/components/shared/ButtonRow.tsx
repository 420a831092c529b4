/*
 * Sets any content beside a small button and gives both the same handler. The row itself is
 * neither an accessibility element nor focusable, so a screen reader or a keyboard finds the
 * content and the button one by one instead of a single merged element.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { Button, ButtonColor, ButtonSize, Colors, rem } from 'src/shared/design';

interface Props {
  action: MessageDescriptor;
  color?: ButtonColor;
  onPress: () => void;
  children: ReactNode;
  /**
   * Applied after the row's own style, so a value given here wins.
   */
  style?: StyleProp<ViewStyle>;
}

/** A box with a small button at its end. A tap anywhere on it does what the button does. */
export const ButtonRow = ({ action, color = ButtonColor.SEMIWHITE, onPress, children, style }: Props) => (
  <TouchableOpacity
    accessible={false}
    focusable={false}
    activeOpacity={0.8}
    onPress={onPress}
    style={[styles.row, style]}
  >
    {children}
    <Button size={ButtonSize.SMALL} color={color} onPress={onPress}>
      <FormattedMessage {...action} />
    </Button>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(16),
    borderRadius: rem(16),
    backgroundColor: Colors.white5,
  },
});

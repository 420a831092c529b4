/*
 * Sets its children side by side and pushes them to opposite ends. The caller's `style` comes
 * last, so it overrides the row's own values, as `Total` does with `paddingVertical: 0`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { rem } from 'src/shared/design';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A line of the widget, with something at each end. */
export const Row = ({ children, style }: Props) => <View style={[styles.row, style]}>{children}</View>;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(12),
    paddingHorizontal: rem(16),
    paddingVertical: rem(12),
  },
});

/*
 * Gives the header's buttons one common look, a row with a thin border and a fixed height, and
 * passes presses and contents through.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, rem } from 'src/shared/design';

interface Props {
  onPress?: () => void;
  disabled?: boolean;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The shape of what stands beside the player. */
export const HeaderPill = ({ style, ...props }: Props) => (
  <TouchableOpacity role="button" activeOpacity={0.7} style={[styles.pill, style]} {...props} />
);

/**
 * The caller's style comes after this one in the array, so it wins where both set the same
 * property.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(6),
    height: rem(46),
    paddingHorizontal: rem(8),
    borderWidth: 0.5,
    borderRadius: rem(12),
    borderColor: Colors.white10,
    backgroundColor: 'rgba(42, 30, 74, 0.72)',
  },
});

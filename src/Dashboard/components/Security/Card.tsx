/*
 * Wraps a touchable in the look shared by the rows. A caller's style is laid over the base and
 * adds to it, while other props are spread last and replace the defaults, such as the active
 * opacity.
 */
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { Colors, rem } from 'src/shared/design';

/** A row that can be tapped. Disabled, it looks the same. */
export const Card = ({ style, ...props }: TouchableOpacityProps) => (
  <TouchableOpacity role="button" activeOpacity={0.8} style={[styles.card, style]} {...props} />
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    paddingHorizontal: rem(12),
    paddingVertical: rem(16),
    borderWidth: rem(2),
    borderRadius: rem(16),
    borderColor: Colors.white10,
    backgroundColor: Colors.white10,
  },
});

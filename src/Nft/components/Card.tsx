/*
 * Draws a rounded, hairline-bordered panel that takes whatever a View takes. The caller's style
 * comes after the card's own and so wins over it.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Colors, rem } from 'src/shared/design';

/** A faint card of the legs' screens. */
export const Card = ({ style, ...props }: ViewProps) => <View style={[styles.card, style]} {...props} />;

/**
 * The clipping keeps children with a background of their own inside the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: rem(12),
    borderColor: Colors.white10,
    backgroundColor: Colors.white5,
    overflow: 'hidden',
  },
});

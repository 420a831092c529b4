/*
 * Draws a round alert icon on a faint tint of its own colour.
 */
import { StyleSheet, View } from 'react-native';
import { Colors, Icon, IconType, rem } from 'src/shared/design';

/**
 * Each key must also be a name in Colors, because the same value picks the tint here and the
 * icon's full colour there.
 */
const tints = { yellow: 'rgba(255, 215, 12, 0.2)', red: 'rgba(255, 38, 38, 0.2)' };

export const AlertBadge = ({ color }: { color: keyof typeof tints }) => (
  <View style={[styles.badge, { backgroundColor: tints[color], borderColor: tints[color] }]}>
    <Icon type={IconType.ALERT} color={Colors[color]} />
  </View>
);

/**
 * The radius is half the side, 16 of 32, which makes the square a circle.
 */
const styles = StyleSheet.create({
  badge: {
    width: rem(32),
    height: rem(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: rem(16),
  },
});

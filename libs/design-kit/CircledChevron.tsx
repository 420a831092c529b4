/*
 * Draws a forward chevron in the middle of a round badge; the `mirrored` style applies to badge
 * and icon together.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from './Colors';
import { Icon } from './icons/Icon';
import { IconType } from './icons/iconEnums';
import { mirrored } from './mirrored';
import { rem } from './units';

export const CircledChevron = () => (
  <View style={[styles.badge, mirrored]}>
    <Icon type={IconType.NAVIGATION_FORWARD} />
  </View>
);

/**
 * The radius is half the width, which makes the square a circle.
 */
const styles = StyleSheet.create({
  badge: {
    width: rem(24),
    height: rem(24),
    borderRadius: rem(12),
    backgroundColor: Colors.white10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/*
 * Draws a big cross on a rounded plate and reports presses on it. The plate is a plain view of
 * fixed size that just centres its child; the touchable inside takes the presses, with a style
 * from `touchReach` whose reach is scaled by `rem` like the plate.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Colors } from './Colors';
import { Icon } from './icons/Icon';
import { IconSize, IconType } from './icons/iconEnums';
import { touchReach } from './touchReach';
import { rem } from './units';

interface CloseButtonBigProps {
  onPress?: () => void;
  /** What screen readers call it. */
  label?: string;
}

export const CloseButtonBig = ({ onPress, label = 'Close' }: CloseButtonBigProps) => (
  <View style={styles.plate}>
    <TouchableOpacity role="button" aria-label={label} onPress={onPress} style={touchReach(rem(14))}>
      <Icon type={IconType.CROSS} size={IconSize.BIG} />
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  plate: {
    width: rem(32),
    height: rem(32),
    borderRadius: rem(12),
    backgroundColor: Colors.white10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/*
 * Draws an icon on a small rounded plate inside a touchable that takes the presses; callers may
 * replace both colours.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Colors } from '../Colors';
import { Icon } from '../icons/Icon';
import type { IconType } from '../icons/iconEnums';
import { touchReach } from '../touchReach';

interface BarButtonProps {
  icon: IconType;
  iconColor?: string;
  plateColor?: string;
  onPress?: () => void;
  testID: string;
}

export const BarButton = ({
  icon,
  iconColor,
  plateColor = Colors.white30,
  onPress,
  testID,
}: BarButtonProps) => (
  <TouchableOpacity role="button" onPress={onPress} style={touchReach(6)} testID={testID}>
    <View style={[styles.plate, { backgroundColor: plateColor }]}>
      <Icon color={iconColor} type={icon} />
    </View>
  </TouchableOpacity>
);

/**
 * These sizes are not scaled by `rem`, and neither is the 6 given to `touchReach`: 32 plus 6 on
 * either side makes 44.
 */
const styles = StyleSheet.create({
  plate: { width: 32, height: 32, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});

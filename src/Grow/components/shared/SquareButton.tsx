/*
 * Draws an icon on a small translucent square that acts as a button. The caller supplies the icon,
 * the label and the action.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, Icon, IconSize, IconType, rem } from 'src/shared/design';

interface Props {
  icon: IconType;
  iconSize?: IconSize;
  /**
   * Read out by screen readers. It isn't drawn, and the icon says nothing to them, so it should be
   * translated and name the action.
   */
  label: string;
  onPress: () => void;
}

/** Closes what has slid up. */
export const SquareButton = ({ icon, iconSize, label, onPress }: Props) => (
  <TouchableOpacity role="button" aria-label={label} onPress={onPress} style={touchReach(rem(6))}>
    <View style={styles.plate}>
      <Icon type={icon} size={iconSize} color={Colors.white} />
    </View>
  </TouchableOpacity>
);

/**
 * The plate has a fixed size, so `iconSize` changes the icon but not the square around it.
 */
const styles = StyleSheet.create({
  plate: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(32),
    height: rem(32),
    borderRadius: rem(12),
    backgroundColor: Colors.white30,
  },
});

import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Colors } from '../Colors';
import { Icon } from '../icons/Icon';
import { IconType } from '../icons/iconEnums';
import { touchReach } from '../touchReach';
import { rem } from '../units';

interface PopUpCloseButtonProps {
  onPress?: () => void;
  label: string;
}

export const PopUpCloseButton = ({ onPress, label }: PopUpCloseButtonProps) => (
  <View style={styles.place}>
    <TouchableOpacity
      role="button"
      aria-label={label}
      activeOpacity={0.7}
      onPress={onPress}
      style={touchReach(rem(14))}
    >
      <View style={styles.plate}>
        <Icon color={Colors.darkBlue} type={IconType.CROSS} />
      </View>
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  place: { alignSelf: 'flex-end', marginTop: rem(16), marginEnd: rem(16), marginBottom: rem(8) },
  plate: {
    width: rem(32),
    height: rem(32),
    borderRadius: rem(16),
    backgroundColor: Colors.darkBlue10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

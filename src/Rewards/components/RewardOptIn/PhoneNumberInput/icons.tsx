/*
 * Draws the phone field's pencil and cross in boxes of equal size, so that swapping them doesn't
 * move the layout. Only the cross can be pressed.
 */
import { useIntl } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors, Icon, IconFilling, IconType, rem } from 'src/shared/design';

const messages = {
  clear: { id: 'Rewards.components.RewardOptIn.PhoneNumberInput.icons.clear', defaultMessage: 'Clear' },
};

export const EditIcon = () => (
  <View style={[styles.reach, styles.pencil]}>
    <Icon type={IconType.PENCIL} filling={IconFilling.FILLED} />
  </View>
);

export const CrossIcon = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={useIntl().formatMessage(messages.clear)}
    onPress={onPress}
    style={styles.reach}
  >
    <View style={styles.circle}>
      <Icon type={IconType.CROSS} />
    </View>
  </Pressable>
);

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The circle is 32 wide inside a pressable of 44, so a tap up to 6 units beside it still counts.
 */
const styles = StyleSheet.create({
  reach: { ...centred, width: rem(44), height: rem(44) },
  pencil: { transform: [{ scale: 0.8 }] },
  circle: {
    ...centred,
    width: rem(32),
    height: rem(32),
    borderRadius: rem(16),
    backgroundColor: Colors.red30,
  },
});

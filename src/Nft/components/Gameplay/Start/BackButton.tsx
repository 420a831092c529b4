import { useIntl } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, Icon, IconSize, IconType } from 'src/shared/design';

const messages = {
  back: { id: 'Nft.components.Gameplay.Start.BackButton.back', defaultMessage: 'Back' },
};

export function BackButton({ onPress }: { onPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      role="button"
      aria-label={formatMessage(messages.back)}
      onPress={onPress}
      style={touchReach(6)}
    >
      {({ pressed }) => (
        <View style={[styles.plate, pressed && styles.pressed]}>
          <View style={mirrored}>
            <Icon
              type={IconType.NAVIGATION_BACK}
              size={IconSize.BIG}
              color={pressed ? Colors.darkBlue : Colors.white}
            />
          </View>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  plate: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 12,
    backgroundColor: Colors.white30,
    transform: [{ scale: 1.3 }],
  },
  pressed: { backgroundColor: Colors.white },
});

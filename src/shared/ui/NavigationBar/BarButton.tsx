/*
 * Draws an icon on a small rounded plate and reports presses to the caller. It keeps no state: the
 * pressed look comes from the render function that the pressable calls with its current state.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { mirrored } from 'libs/design-kit/mirrored';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, Icon, IconType } from 'src/shared/design';

interface BarButtonProps {
  icon: IconType;
  /**
   * Read out by screen readers, as the icon carries no text.
   */
  label: MessageDescriptor;
  /**
   * Blocks the press and also halves the plate's opacity.
   */
  disabled?: boolean;
  onPress?: () => void;
  testID: string;
}

/** The button at a side of the navigation bar. */
export function BarButton({ icon, label, disabled, onPress, testID }: BarButtonProps) {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      aria-label={formatMessage(label)}
      disabled={disabled}
      onPress={onPress}
      role="button"
      style={touchReach(6)}
      testID={testID}
    >
      {({ pressed }) => (
        <View
          style={[
            styles.plate,
            pressed && styles.pressed,
            disabled && styles.disabled,
            icon === IconType.NAVIGATION_BACK && mirrored,
          ]}
        >
          <Icon color={pressed ? Colors.darkBlue : Colors.white} type={icon} />
        </View>
      )}
    </Pressable>
  );
}

/**
 * Later entries of the style array win, so the pressed background replaces the plate's own. The
 * sizes are plain numbers and don't go through `rem`.
 */
const styles = StyleSheet.create({
  plate: {
    width: 32,
    height: 32,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white30,
  },
  pressed: { backgroundColor: Colors.white },
  disabled: { opacity: 0.5 },
});

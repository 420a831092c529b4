/*
 * Pins a button to the lower end corner of its parent and lifts it above the keyboard or the
 * bottom inset, whichever is higher.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from 'platform/keyboard';
import { Button, ButtonBorderRadius, IconPosition, IconType, rem } from 'src/shared/design';
import { ForwardIcon } from '../ForwardIcon';

const messages = {
  cta: { id: 'RozivAi.components.InputBottomSheet.NextButton.cta', defaultMessage: 'Next' },
};

/** Rides on the keyboard. */
export function NextButton({ onPress }: { onPress: () => void }) {
  // The larger of the two heights counts, not their sum. If `rem` left numbers as they are, a
  // keyboard of 300 and an inset of 34 would put the button at 316, and a keyboard height of 0
  // would put it at 50.
  const keyboard = useKeyboardHeight();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.place, { bottom: Math.max(keyboard, bottom) + rem(16) }]}>
      <Button
        borderRadius={ButtonBorderRadius.ROUNDED_16}
        icon={<ForwardIcon type={IconType.ARROW_RIGHT} />}
        iconPosition={IconPosition.RIGHT}
        onPress={onPress}
      >
        <FormattedMessage {...messages.cta} />
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', end: rem(16) },
});

/*
 * Draws the signs that stand for the loading, success and error states at the end of the input.
 * The first two only show something; the cross is a button and leaves the clearing to its
 * `onPress`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';
import { loadingDots } from 'assets/lottie/loadingDots';
import { touchReach } from 'libs/design-kit/touchReach';
import { Animation } from 'platform/animation';
import { Colors, Icon, IconType, rem } from 'src/shared/design';

const messages = {
  clear: { id: 'shared.ui.TextInput.icons.clear', defaultMessage: 'Clear' },
};

/** The dots take up only the middle of their drawing, so that reaches beyond the icon's place. */
export const LoadingIcon = () => (
  <View style={styles.loading}>
    <Animation autoPlay fit="cover" loop source={loadingDots} style={styles.dots} />
  </View>
);

export const TickIcon = () => (
  <View style={[styles.badge, { backgroundColor: Colors.tealGreen60 }]}>
    <Icon type={IconType.TICK} />
  </View>
);

/**
 * The cross is drawn without text, so the label is its name.
 */
export function ClearIcon({ onPress }: { onPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      aria-label={formatMessage(messages.clear)}
      onPress={onPress}
      role="button"
      style={touchReach(rem(8))}
    >
      <View style={[styles.badge, { backgroundColor: Colors.lightRed30 }]}>
        <Icon type={IconType.CROSS} />
      </View>
    </Pressable>
  );
}

const BADGE = rem(28);

/**
 * The dots' drawing runs from -3 to 97 across a place 54 wide. Being absolute, it hangs 43 over
 * the end without pushing what stands beside it.
 */
const styles = StyleSheet.create({
  loading: { width: rem(54), height: BADGE },
  dots: { position: 'absolute', top: rem(2), start: rem(-3), width: rem(100), height: rem(23) },
  badge: {
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

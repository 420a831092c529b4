import { useIntl } from 'react-intl';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { loadingDots } from 'assets/lottie/loadingDots';
import { touchReach } from 'libs/design-kit/touchReach';
import { Animation } from 'platform/animation';
import { Colors, Icon, IconType, rem } from 'src/shared/design';
import { sendScreen } from 'src/shared/testIds';

// What stands at the end of a field that looks a name or an address up. @shared

const messages = {
  clear: { id: 'Authentication.components.UniversalLogin.StateIcons.clear', defaultMessage: 'Clear' },
};

/** Keeps the place of the others. */
export const EmptyIcon = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.circle, style]} testID={sendScreen.emptyIcon} />
);

/** The dots take up only the middle of their drawing, so that reaches beyond the icon's place. */
export const LoadingIcon = () => (
  <View style={styles.loading}>
    <Animation source={loadingDots} autoPlay loop fit="cover" style={styles.dots} />
  </View>
);

export const TickIcon = () => (
  <EmptyIcon style={styles.tick}>
    <Icon type={IconType.TICK} testID={sendScreen.tickIcon} />
  </EmptyIcon>
);

export const CrossIcon = ({ onPress }: { onPress?: () => void }) => (
  <Pressable
    role="button"
    aria-label={useIntl().formatMessage(messages.clear)}
    onPress={onPress}
    style={touchReach(rem(6))}
    testID={sendScreen.crossIcon}
  >
    <EmptyIcon style={styles.cross}>
      <Icon type={IconType.CROSS} />
    </EmptyIcon>
  </Pressable>
);

const styles = StyleSheet.create({
  circle: {
    width: rem(32),
    height: rem(32),
    borderRadius: rem(20),
    alignItems: 'center',
    justifyContent: 'center',
  },
  tick: { paddingTop: rem(2), backgroundColor: Colors.tealGreen60 },
  cross: { backgroundColor: Colors.lightRed30 },
  loading: { width: rem(58), height: rem(32) },
  dots: { position: 'absolute', top: rem(2), start: rem(-3), width: rem(100), height: rem(23) },
});

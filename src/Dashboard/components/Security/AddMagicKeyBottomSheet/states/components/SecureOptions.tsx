/*
 * Offers the ways to secure the wallet and a button to put it off. On iOS both providers are
 * shown, in an order that depends on what is already set up; on other platforms Google stands
 * alone as the primary button. Each provider button calls onOptionPress and starts its own
 * addition, whereas putting it off records an event and navigates back without calling
 * onOptionPress.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { OS } from 'platform/os';
import { useHasFirebaseAuth } from '../../../../../hooks/security/useHasFirebaseAuth';
import { getHasMagicKey, getIsSecuredWithApple } from '../../../../../store/security/securitySelectors';
import { analytics } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector } from 'src/shared/store/hooks';
import { Recommended } from 'src/shared/ui/Recommended/Recommended';
import { SecureWithAppleButton } from './SecureWithAppleButton';
import { SecureWithGoogleButton } from './SecureWithGoogleButton';

const messages = {
  cancel: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.states.components.SecureOptions.cancel',
    defaultMessage: 'I’ll do it later in settings',
  },
};

export function SecureOptions({ onOptionPress }: { onOptionPress: () => void }) {
  const { goBack } = useAppNavigation();

  const later = () => {
    analytics.trackEvent(securityEvent.LATER_CLICKED);
    goBack();
  };

  return (
    <View style={styles.options}>
      {OS === 'ios' ? (
        <BothProviders onPress={onOptionPress} />
      ) : (
        <SecureWithGoogleButton isPrimary onPress={onOptionPress} />
      )}
      <TouchableOpacity role="button" activeOpacity={0.8} onPress={later} style={styles.later}>
        <TextStyles.CalloutL style={styles.laterLabel}>
          <FormattedMessage {...messages.cancel} />
        </TextStyles.CalloutL>
      </TouchableOpacity>
    </View>
  );
}

/**
 * A component of its own, so that the store selectors and the Firebase hook run only where both
 * providers are offered.
 */
function BothProviders({ onPress }: { onPress: () => void }) {
  const hasApple = useAppSelector(getIsSecuredWithApple);
  const hasMagicKey = useAppSelector(getHasMagicKey);
  const hasFirebaseAuth = useHasFirebaseAuth();
  // One element with two possible places, of which at most one is used. Without Apple, Google
  // follows the Apple button. With Apple secured, Google moves to the top, but only if there is
  // Firebase authentication; otherwise it is left out and the Apple button stands alone. The two
  // conditions exclude each other through hasApple, so Google can't appear twice.
  const google = <SecureWithGoogleButton onPress={onPress} />;
  return (
    <View>
      {!hasMagicKey && <Recommended />}
      <View style={styles.buttons}>
        {hasApple && hasFirebaseAuth && google}
        <SecureWithAppleButton onPress={onPress} />
        {!hasApple && google}
      </View>
    </View>
  );
}

/**
 * The minimum height keeps the text-only button easy to hit, and being a minimum it still grows
 * when the label wraps.
 */
const styles = StyleSheet.create({
  options: { gap: rem(8), marginTop: rem(40) },
  buttons: { gap: rem(8) },
  later: { minHeight: rem(48), justifyContent: 'center' },
  laterLabel: { color: Colors.white80, textAlign: 'center' },
});

/*
 * Asks for a swipe before a Magic Key is removed, then closes without waiting for the result. The
 * method comes from the route's params, and the swipe hands it to the function given by
 * useRemoveSocialRecovery. That function runs the removal as a background task and reports its end
 * by a toast, so this sheet keeps no progress or error state. Cancel merely goes back.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { Button, ButtonBorderRadius, ButtonColor, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { Accessory } from 'src/shared/ui/Accessory';
import { FlowingMessage } from 'src/shared/ui/FlowingMessage';
import { getProviderEmail } from '../getFirebaseProviderData';
import { RemovalWarning } from '../RemovalWarning';
import { SecuritySheet } from '../SecuritySheet';
import { useRemoveSocialRecovery } from './hooks/useRemoveSocialRecovery';

/**
 * RemovalWarning gets this whole table as texts, along with a description that is already built,
 * so the two caution keys must keep their names.
 */
const messages = {
  title: {
    id: 'Dashboard.components.Security.RemoveMagicKeyBottomSheet.RemoveMagicKeyBottomSheetContent.title',
    defaultMessage: 'Magic Key',
  },
  description: {
    id: 'Dashboard.components.Security.RemoveMagicKeyBottomSheet.RemoveMagicKeyBottomSheetContent.description',
    defaultMessage: 'You’re about to delete the\nMagic Key associated to\n{email}',
  },
  cautionHeader: {
    id: 'Dashboard.components.Security.RemoveMagicKeyBottomSheet.RemoveMagicKeyBottomSheetContent.cautionHeader',
    defaultMessage: 'This action can’t be undone',
  },
  cautionFooter: {
    id: 'Dashboard.components.Security.RemoveMagicKeyBottomSheet.RemoveMagicKeyBottomSheetContent.cautionFooter',
    defaultMessage: 'You will have to use another security method to\nrecover your wallet',
  },
  confirm: {
    id: 'Dashboard.components.Security.RemoveMagicKeyBottomSheet.RemoveMagicKeyBottomSheetContent.confirm',
    defaultMessage: 'Swipe to confirm',
  },
  cancel: {
    id: 'Dashboard.components.Security.RemoveMagicKeyBottomSheet.RemoveMagicKeyBottomSheetContent.cancel',
    defaultMessage: 'Cancel',
  },
};

export function RemoveMagicKeyBottomSheetContent({ route }: ScreenProps<'RemoveMagicKey'>) {
  // The params may be absent, so method can be undefined from here on.
  const method = route.params?.method;
  const { goBack } = useAppNavigation();
  const removeSocialRecoveryInBackgroundTask = useRemoveSocialRecovery();

  // The order counts: the swipe is tracked first, so it's recorded whatever the removal comes to,
  // and the sheet closes last.
  const handleSwipe = () => {
    // Without a method there is nothing to remove: the swipe then tracks nothing, starts nothing
    // and leaves the sheet open.
    if (!method) return;
    analytics.trackEvent(securityEvent.SOCIAL_LOGIN_REMOVAL_SWIPED, { method: method.type });
    // Returns at once, as the hook's function gives back no promise. A failure therefore can't be
    // caught here; the hook handles it.
    removeSocialRecoveryInBackgroundTask(method);
    goBack();
  };

  return (
    <SecuritySheet>
      <TextStyles.CalloutL role="heading" style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.CalloutL>
      <RemovalWarning
        description={
          <FlowingMessage {...messages.description} values={{ email: getProviderEmail(method) }} />
        }
        texts={messages}
      />
      <Accessory.Swipeable type="red" onSwipe={handleSwipe}>
        <FormattedMessage {...messages.confirm} />
      </Accessory.Swipeable>
      <Button color={ButtonColor.SEMIWHITE} borderRadius={ButtonBorderRadius.ROUNDED_16} onPress={goBack}>
        <FormattedMessage {...messages.cancel} />
      </Button>
    </SecuritySheet>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
});

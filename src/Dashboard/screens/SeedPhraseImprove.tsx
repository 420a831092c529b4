/*
 * Explains why the secret phrase should be changed and lets the user into the flow once the
 * account is known to have a key that can be replaced. On opening it stores where the user came
 * from, which the later screens read back for their events and for choosing where to end. The
 * button loads the sign-in methods if they aren't there yet, looks for the phrase's public key and
 * then navigates. A failure on the way becomes a toast and the user stays here.
 */
import { useEffect, useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import picture from 'assets/images/security/security.webp';
import { dashboardActions } from '../store/home/dashboardSlice';
import { analytics } from 'src/shared/analytics/analytics';
import { secretPhraseEvent } from 'src/shared/analytics/secretPhraseEvents';
import { Button, Colors, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppStore } from 'src/shared/store/hooks';
import { newSecretPhraseScreen } from 'src/shared/testIds';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { PhraseScreen } from '../components/SeedPhraseView/PhraseScreen';
import { NO_SINGLE_PHRASE } from '../store/security/replaceSeedPhrase';
import { reloadMethods } from '../store/security/securityApi';
import {
  getAuthMethodsSuccessfullyLoaded,
  getPublicKeyForSeedPhrase,
} from '../store/security/securitySelectors';

/**
 * The step numbers are part of the texts, so adding or moving a step means renumbering the
 * messages and their translations. The warning has no number and is drawn between the second and
 * the third step.
 */
const messages = {
  title: { id: 'Dashboard.screens.SeedPhraseImprove.title', defaultMessage: 'Protect your crypto' },
  heading: { id: 'Dashboard.screens.SeedPhraseImprove.heading', defaultMessage: 'Secure your account' },
  description: {
    id: 'Dashboard.screens.SeedPhraseImprove.description',
    defaultMessage:
      'Your current secret phrase is hidden inside the activation email (the one with a 6-digit code). If someone gains access to it they can steal all your assets from this wallet. To protect yourself against hackers we recommend to change your secret phrase now!',
  },
  stepsTitle: { id: 'Dashboard.screens.SeedPhraseImprove.stepsTitle', defaultMessage: 'Steps to take:' },
  firstStep: {
    id: 'Dashboard.screens.SeedPhraseImprove.firstStep',
    defaultMessage: '1. Generate your new secret phrase (like a blockchain password)',
  },
  secondStep: {
    id: 'Dashboard.screens.SeedPhraseImprove.secondStep',
    defaultMessage: '2. Save it somewhere safe (we’ll check you did).',
  },
  warning: {
    id: 'Dashboard.screens.SeedPhraseImprove.warning',
    defaultMessage: 'IMPORTANT: If you lose it your assets in this wallet will be lost!',
  },
  thirdStep: {
    id: 'Dashboard.screens.SeedPhraseImprove.thirdStep',
    defaultMessage:
      '3. Next time you login remember NOT to use the original email but the new secret phrase.',
  },
  action: { id: 'Dashboard.screens.SeedPhraseImprove.action', defaultMessage: 'Secure your account' },
};

export function SeedPhraseImprove({ route, navigation }: ScreenProps<'SeedPhraseImprove'>) {
  const { dispatch, getState } = useAppStore();
  const { navigate, goBack } = useAppNavigation();
  const intl = useIntl();
  const toast = useToast();
  const [isChecking, setChecking] = useState(false);

  // A link may name anything.
  const given = route.params?.source;
  // Narrows the param to the known sources: 'profile' stays 'profile', while an unknown name or
  // missing params give 'deeplink'. The later screens can thus rely on one of three values.
  const source = given === 'dashboard' || given === 'profile' ? given : 'deeplink';
  // The store is written in an effect because dispatching during render is not allowed. The void
  // makes the arrow return undefined; React would take a returned value for a cleanup function.
  useEffect(() => void dispatch(dashboardActions.setSeedPhraseChangeSource(source)), [dispatch, source]);

  /** Nobody is to write down words that can't replace anything. */
  const start = async () => {
    // While the check is shown as running, further presses are dropped, so they neither load the
    // methods again nor count another event.
    if (isChecking) return;
    // Counted before the check, so the event also includes presses that end in an error toast.
    analytics.trackEvent(secretPhraseEvent.INTRO_CLICKEDTHROUGH, { flow: source });
    setChecking(true);
    try {
      // Methods that are already loaded are not fetched again. A rejected thunk still resolves its
      // dispatch, and unwrap turns it into a throw; without it a failed load would be reported as
      // a missing phrase key.
      if (!getAuthMethodsSuccessfullyLoaded(getState())) await dispatch(reloadMethods()).unwrap();
      // The state is read anew, since the reload above may have just filled it. Throwing sends
      // this case through the same toast as a failed load.
      if (!getPublicKeyForSeedPhrase(getState())) throw new Error(NO_SINGLE_PHRASE);
      // The back button stays usable during the check. A user who has left by the time it ends
      // must not be pulled into the flow, so the navigation is skipped without a message.
      if (navigation.isFocused()) navigate('SeedPhraseNavigator', { screen: 'SeedPhraseIntro' });
    } catch (error) {
      toast.show(ToastFabric.error(getErrorMessage(error, intl)));
    }
    // The catch above swallows the error, so this line is reached after success and failure alike.
    // It matters after navigating too: the button has to work again when the user comes back.
    setChecking(false);
  };

  return (
    <PhraseScreen
      title={<FormattedMessage {...messages.title} />}
      onBack={goBack}
      footer={
        <Button loading={isChecking} onPress={start}>
          <FormattedMessage {...messages.action} />
        </Button>
      }
      footerTestID={newSecretPhraseScreen.secureYourAccountButton}
      testID={newSecretPhraseScreen.protectYourCryptoScrollView}
    >
      <FastImage source={picture} style={styles.picture} testID={newSecretPhraseScreen.titleImage} />
      <TextStyles.TitleM role="heading" testID={newSecretPhraseScreen.heading}>
        <FormattedMessage {...messages.heading} />
      </TextStyles.TitleM>
      <TextStyles.BodyS style={styles.text}>
        <FormattedMessage {...messages.description} />
      </TextStyles.BodyS>
      <View style={styles.steps}>
        <TextStyles.CalloutL testID={newSecretPhraseScreen.stepsTitle}>
          <FormattedMessage {...messages.stepsTitle} />
        </TextStyles.CalloutL>
        <TextStyles.BodyS style={styles.text}>
          <FormattedMessage {...messages.firstStep} />
        </TextStyles.BodyS>
        <TextStyles.BodyS style={styles.text}>
          <FormattedMessage {...messages.secondStep} />
        </TextStyles.BodyS>
        <TextStyles.BodyS style={styles.warning} testID={newSecretPhraseScreen.warning}>
          <FormattedMessage {...messages.warning} />
        </TextStyles.BodyS>
        <TextStyles.BodyS style={styles.text}>
          <FormattedMessage {...messages.thirdStep} />
        </TextStyles.BodyS>
      </View>
    </PhraseScreen>
  );
}

/**
 * The picture has no height of its own; it follows from the width, so 370 wide gives 370 / 1.85 =
 * 200 high.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1.85, borderRadius: rem(16) },
  text: { color: Colors.white80 },
  steps: { gap: rem(8) },
  warning: { ...TextStyles.BoldFont, color: Colors.pink },
});

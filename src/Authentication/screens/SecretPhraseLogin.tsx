/*
 * Takes a secret phrase, checks its form on the device and passes it to the LoginProcessing route,
 * which does the signing in. The text lives in a ref and only its emptiness in state, so typing
 * seldom renders the screen. The field and the button share logIn, which first looks for a reason
 * to do nothing, then checks the phrase and last the number of attempts. A sign-in that failed
 * comes back here as a route parameter and is shown as a toast.
 */
import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { loginEvent } from 'src/shared/analytics/loginEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppStore } from 'src/shared/store/hooks';
import { getLoginAttempts, systemActions } from 'src/shared/store/system';
import { general, onboarding } from 'src/shared/testIds';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { BackBar } from '../components/BackBar';
import { SecretPhraseAction } from '../components/SecretPhraseAction';
import { SecretPhraseInput } from '../components/SecretPhraseInput';
import { useMaxLoginAttemptsPerMinute } from '../flags';
import { useBottomInset } from '../hooks/useBottomInset';
import { useFocusOnArrival } from '../hooks/useFocusOnArrival';
import { useIsSigningIn } from '../signIn/coordinator';
import { SeedPhraseValidation, canLogin, getSeedPhraseValidation } from '../signIn/seedPhrase';

/**
 * The 12 words and the minute are only words here. The checks come from signIn/seedPhrase and the
 * limit from a flag, so a new rule needs new texts as well.
 */
const messages = {
  title: { id: 'Authentication.screens.SecretPhraseLogin.title', defaultMessage: 'Secret phrase login' },
  descriptionTitle: {
    id: 'Authentication.screens.SecretPhraseLogin.descriptionTitle',
    defaultMessage: 'Input your secret phrase',
  },
  descriptionBody: {
    id: 'Authentication.screens.SecretPhraseLogin.descriptionBody',
    defaultMessage:
      'Only secret phrases created in the Roziv wallet can be used at present.{br}{br}Hints:{br}- There are 12 words{br}- Word order is important{br}- There should be a single space between the words',
  },
  notValid: {
    id: 'Authentication.screens.SecretPhraseLogin.notValid',
    defaultMessage:
      'This doesn’t look right. Secret phrase should be 12 words with a single space between them',
  },
  tooManySpaces: {
    id: 'Authentication.screens.SecretPhraseLogin.tooManySpaces',
    defaultMessage: 'This doesn’t look right. You have two spaces somewhere instead of one.',
  },
  tooManyWords: {
    id: 'Authentication.screens.SecretPhraseLogin.tooManyWords',
    defaultMessage: 'This doesn’t look right. You have more than 12 words.',
  },
  tooManyAttempts: {
    id: 'Authentication.screens.SecretPhraseLogin.tooManyAttempts',
    defaultMessage: 'You’ve tried too many times. Please wait a minute before trying again.',
  },
};

/**
 * One entry for each result other than VALID. logIn looks up whatever is left after that
 * comparison, so a new kind of result needs its own message here.
 */
const complaints = {
  [SeedPhraseValidation.DOUBLE_SPACES]: messages.tooManySpaces,
  [SeedPhraseValidation.TOO_MANY_WORDS]: messages.tooManyWords,
  [SeedPhraseValidation.WRONG]: messages.notValid,
};

export function SecretPhraseLogin({ route, navigation }: ScreenProps<'SecretPhraseLogin'>) {
  const { formatMessage } = useIntl();
  const toast = useToast();
  const store = useAppStore();
  const { navigate } = useAppNavigation();
  const bottomInset = useBottomInset();
  const limit = useMaxLoginAttemptsPerMinute();
  // The user may come back from a sign-in that still runs.
  const isSigningIn = useIsSigningIn();
  const input = useFocusOnArrival<{ focus(): void }>();
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  // Read only when the user logs in, so no render is needed when it changes.
  const phrase = useRef('');
  // Setting the same value again changes nothing: after the first letter, further typing keeps it
  // false.
  const [isEmpty, setEmpty] = useState(true);

  const error = route.params?.error;
  // The error is compared by identity. LoginProcessing builds a new object for each failure, so
  // the same words are shown again after a second one.
  useEffect(() => {
    if (error) toast.show(ToastFabric.error(error.title));
  }, [error, toast]);

  // Blanks alone count as text here: they enable the button, and the validation in logIn judges
  // them.
  const change = (text: string) => {
    phrase.current = text;
    setEmpty(text === '');
  };

  const complain = (message: typeof messages.notValid) => {
    // The toast carries the id of its message, so the same complaint has the same id each time.
    toast.show(ToastFabric.error(formatMessage(message), { id: message.id }));
    triggerHaptic('notificationError');
  };

  const logIn = () => {
    // The field can submit while the button is disabled, hence the repeated check. The focus check
    // stops a second press once LoginProcessing has been opened.
    if (isSigningIn || !navigation.isFocused()) return;
    // Comes before the limit, so a phrase of the wrong form uses up no attempt.
    const validation = getSeedPhraseValidation(phrase.current);
    if (validation !== SeedPhraseValidation.VALID) return complain(complaints[validation]);
    // The attempts are read at the moment of the press, which gives the current count without a
    // render for each change.
    if (!canLogin(getLoginAttempts(store.getState()), limit)) return complain(messages.tooManyAttempts);
    // Counted before the outcome is known, so a successful sign-in takes up an attempt too.
    store.dispatch(systemActions.addLoginAttempt(limit));
    analytics.trackEvent(loginEvent.SECRET_PHRASE_ATTEMPTED);
    navigate('LoginProcessing', { secretPhrase: phrase.current });
  };

  // The field comes last: it stays in view when the keyboard takes room or the text grows.
  const showField = () => scroller.current?.scrollToEnd();

  // The action stands outside the scroller and stays in place however long the text grows.
  return (
    <View style={styles.screen} testID={general.secretPhraseContainer}>
      <BackBar title={messages.title} testID={general.navigationBarTitle} />
      <ScrollView
        ref={scroller}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        onLayout={showField}
        onContentSizeChange={showField}
        contentContainerStyle={styles.content}
      >
        <TextStyles.TitleM role="heading" testID={onboarding.descriptionTitle}>
          <FormattedMessage {...messages.descriptionTitle} />
        </TextStyles.TitleM>
        <TextStyles.BodyM style={styles.hints} testID={onboarding.descriptionBody}>
          <FormattedMessage {...messages.descriptionBody} />
        </TextStyles.BodyM>
        <SecretPhraseInput ref={input} onChange={change} onSubmit={logIn} />
      </ScrollView>
      <SecretPhraseAction bottomInset={bottomInset} disabled={isEmpty || isSigningIn} onPress={logIn} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: rem(16), paddingBottom: rem(12) },
  hints: { marginTop: rem(8), marginBottom: rem(24), color: Colors.white80 },
});

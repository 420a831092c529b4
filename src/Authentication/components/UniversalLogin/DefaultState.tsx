/*
 * Shows the login form: one text field, chips for what it accepts, an optional hint banner and the
 * tiles for other sign-ins, with a continue button that slides in below. The logic sits in
 * useUniversalLogin: text changes go to it through handleInputChange, and it hands back the input
 * state and the login option that the field and the chips display. The field's submit and the
 * button both call its login. While that runs, the field takes its loading look and back
 * navigation is disabled.
 */
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { loader18Light } from 'assets/lottie/loader18Light';
import { Animation } from 'platform/animation';
import { Colors, rem } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { general, onboarding } from 'src/shared/testIds';
import { entrance, exit } from 'src/shared/ui/motion';
import { useUniversalLoginHintBanner } from '../../flags';
import { useBottomInset } from '../../hooks/useBottomInset';
import { useLeaving } from 'src/shared/hooks/useLeaving';
import { useUniversalLogin } from '../../hooks/useUniversalLogin';
import type { InputState } from '../../signIn/inputState';
import { BackBar } from '../BackBar';
import { ButtonLabel, GradientButton } from '../GradientButton';
import { ContinueButtons } from './ContinueButtons';
import { HintBanner } from './HintBanner';
import { LoginOptions } from './LoginOptions';
import { UniversalInput } from './UniversalInput';

const messages = {
  title: {
    id: 'Authentication.components.UniversalLogin.DefaultState.title',
    defaultMessage: 'Other methods',
  },
  continueAction: {
    id: 'Authentication.components.UniversalLogin.DefaultState.continueAction',
    defaultMessage: 'Continue to your account',
  },
};

interface Props {
  /**
   * Goes to the hook as well as to the field, as both must start from the same text.
   */
  initialInput?: string;
  initialInputState: InputState;
}

export function DefaultState({ initialInput, initialInputState }: Props) {
  const bottomInset = useBottomInset();
  const hasHint = useUniversalLoginHintBanner();
  const { login, isLoading, inputState, handleInputChange, loginOption, isInputEmpty } = useUniversalLogin(
    initialInput,
    initialInputState,
  );
  // An unknown option or an empty field keeps the button away. This governs the button alone; the
  // field's own submit calls login directly.
  const canContinue = loginOption !== 'unknown' && !isInputEmpty;
  // Keeps the button mounted after canContinue turns false, since it would otherwise vanish before
  // slideOut could play. When the user deletes the text, canContinue is false while this is still
  // true: the button is drawn disabled and sliding out, and it goes once both are false.
  const wasContinuable = useLeaving(canContinue, SLIDING_TIME);
  useDisableBackNavigation(isLoading);

  return (
    <View style={[styles.screen, { paddingBottom: bottomInset }]}>
      <BackBar title={messages.title} isBackDisabled={isLoading} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <UniversalInput
            state={isLoading ? 'loading' : inputState}
            loginOption={loginOption}
            initialValue={initialInput}
            onChangeText={handleInputChange}
            onSubmit={login}
          />
          <LoginOptions currentOption={loginOption} />
        </View>
        {hasHint && <HintBanner />}
        <ContinueButtons />
      </ScrollView>
      {(canContinue || wasContinuable) && (
        <Animated.View style={[styles.action, canContinue ? slideIn : slideOut]}>
          <GradientButton
            look="pink"
            disabled={!canContinue}
            loader={isLoading && <Animation source={loader18Light} autoPlay loop style={styles.loader} />}
            onPress={login}
            testID={general.continueActionButton}
          >
            <ButtonLabel testID={onboarding.loginButton}>
              <FormattedMessage {...messages.continueAction} />
            </ButtonLabel>
          </GradientButton>
        </Animated.View>
      )}
    </View>
  );
}

/**
 * Shared by useLeaving and both animations. A shorter time in the hook would cut the slide off,
 * and a longer one would keep the button mounted after it has left.
 */
const SLIDING_TIME = 250;
const slideIn = entrance({ duration: SLIDING_TIME, rise: rem(80) });
const slideOut = exit({ duration: SLIDING_TIME, rise: rem(80) });

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  content: { gap: rem(16), padding: rem(16) },
  card: {
    gap: rem(8),
    padding: rem(8),
    borderWidth: 1,
    borderRadius: rem(24),
    borderColor: Colors.white10,
    backgroundColor: Colors.darkPurple30,
  },
  action: { padding: rem(16), paddingTop: rem(8) },
  loader: { width: '100%', height: rem(26) },
});

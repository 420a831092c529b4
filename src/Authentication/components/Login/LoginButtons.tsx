/*
 * Stacks the ways into the app at the foot of the login screen, with a help link below them.
 * Whether the companion app is installed decides which button leads, and the providers in the
 * store decide which social button is drawn. A press is tracked first and then opens a link or
 * navigates, while the social button runs its own sign-in. `triggerSocialLogin` is only passed
 * through to that button, which can then start without a press.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OS } from 'platform/os';
import { analytics } from 'src/shared/analytics/analytics';
import { loginEvent, universalLoginEvent } from 'src/shared/analytics/loginEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useIsRavovozodAppInstalled } from 'src/shared/ravovozod/useIsRavovozodAppInstalled';
import { useAppSelector } from 'src/shared/store/hooks';
import { general } from 'src/shared/testIds';
import { entrance } from 'src/shared/ui/motion';
import { useOpenUniversalLoginLink } from '../../hooks/useOpenUniversalLoginLink';
import { getUserSocialAuthProviders } from '../../store';
import { ButtonLabel, GradientButton } from '../GradientButton';
import { RavovozodButton } from './RavovozodButton';
import { SignInWithAppleButton } from './SocialButtons/SignInWithAppleButton';
import { SignInWithGoogleButton } from './SocialButtons/SignInWithGoogleButton';

const messages = {
  continueWithRavovozod: {
    id: 'Authentication.components.Login.LoginButtons.continueWithRavovozod',
    defaultMessage: 'Continue with',
  },
  loginWithOtherMethods: {
    id: 'Authentication.components.Login.LoginButtons.loginWithOtherMethods',
    defaultMessage: 'Other methods',
  },
  hint: {
    id: 'Authentication.components.Login.LoginButtons.hint',
    defaultMessage: 'Trouble logging in? <Underline>Visit our help page.</Underline>',
  },
};

/** The provider that the user is known to have, or else the phone's own. */
const prefersApple = (providers: string[]) =>
  !providers.includes('google') && (OS === 'ios' || providers.includes('apple'));

export function LoginButtons({ triggerSocialLogin }: { triggerSocialLogin: boolean }) {
  const insets = useSafeAreaInsets();
  const { navigate } = useAppNavigation();
  // With the app installed, its pink button comes first, the provider's button isn't primary and
  // the other methods get the look `none`. Without it the provider's button is primary and the
  // other methods are `faint`.
  const hasVaz = useIsRavovozodAppInstalled();
  const openUniversalLoginLink = useOpenUniversalLoginLink();
  const providers = useAppSelector(getUserSocialAuthProviders);
  // A known Google account wins on both platforms. With `['google', 'apple']` an iPhone shows
  // Google; with an empty list it shows Apple and an Android phone Google; with `['apple']` alone
  // Android shows Apple too.
  const SignInButton = prefersApple(providers) ? SignInWithAppleButton : SignInWithGoogleButton;

  // The click is counted at once, the redirect only when the promise fulfils. The second handler
  // takes a rejection, so that it doesn't surface as an unhandled one.
  const continueWithRavovozod = () => {
    analytics.trackEvent(universalLoginEvent.CLICKED);
    openUniversalLoginLink().then(
      () => analytics.trackEvent(universalLoginEvent.RAVOVOZOD_REDIRECTED),
      () => undefined,
    );
  };
  const showOtherMethods = () => {
    analytics.trackEvent(universalLoginEvent.ALTERNATIVE_CLICKED);
    navigate('UniversalLogin', {});
  };
  const showHelp = () => {
    analytics.trackEvent(loginEvent.HELP_CLICKED);
    navigate('LoginHelp');
  };

  return (
    <View style={[styles.block, { paddingBottom: insets.bottom + rem(12) }]}>
      <Animated.View style={[styles.buttons, buttonsEntrance]}>
        {hasVaz && <RavovozodButton title={messages.continueWithRavovozod} onPress={continueWithRavovozod} />}
        <SignInButton isPrimary={!hasVaz} triggerSocialLogin={triggerSocialLogin} />
        <GradientButton
          look={hasVaz ? 'none' : 'faint'}
          onPress={showOtherMethods}
          testID={general.loginOtherMethods}
        >
          <ButtonLabel>
            <FormattedMessage {...messages.loginWithOtherMethods} />
          </ButtonLabel>
        </GradientButton>
      </Animated.View>
      <Animated.View style={helpEntrance}>
        <TouchableOpacity role="link" activeOpacity={0.8} onPress={showHelp} style={styles.help}>
          <TextStyles.Footnote style={styles.hint}>
            <FormattedMessage
              {...messages.hint}
              values={{ Underline: (text) => <Text style={styles.underline}>{text}</Text> }}
            />
          </TextStyles.Footnote>
        </TouchableOpacity>
      </Animated.View>
    </View>
  );
}

const buttonsEntrance = entrance({ rise: rem(24) });
/**
 * The help link makes the same rise as the buttons but starts a little later, so the block comes
 * in from top to bottom.
 */
const helpEntrance = entrance({ rise: rem(24), delay: 80 });

const styles = StyleSheet.create({
  block: { paddingHorizontal: rem(16), gap: rem(8) },
  buttons: { gap: rem(12) },
  help: { minHeight: rem(44), justifyContent: 'center' },
  hint: { color: Colors.white60, textAlign: 'center' },
  underline: { textDecorationLine: 'underline' },
});

/*
 * Offers sign-in with Google, Apple or the Ravovozod app as a row of tiles under a title between
 * dashed lines. Google and Apple each come from a hook that gives a login function and a loading
 * flag, which tileOf turns into tile props; the Ravovozod tile opens a link instead and shows no
 * spinner. The tiles share one busy flag, so a running sign-in disables them together.
 */
import { FormattedMessage } from 'react-intl';
import { Keyboard, StyleSheet, View } from 'react-native';
import { isAppleSignInSupported } from 'platform/appleSignIn';
import { analytics } from 'src/shared/analytics/analytics';
import { socialLoginEvent } from 'src/shared/analytics/loginEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useIsRavovozodAppInstalled } from 'src/shared/ravovozod/useIsRavovozodAppInstalled';
import { useLoginWithApple } from '../../../hooks/useLoginWithApple';
import { useLoginWithGoogle } from '../../../hooks/useLoginWithGoogle';
import { useOpenUniversalLoginLink } from '../../../hooks/useOpenUniversalLoginLink';
import type { SocialLogin } from '../../../hooks/useSocialLogin';
import { useIsSigningIn } from '../../../signIn/coordinator';
import { ContinueButton } from './ContinueButton';
import { DashedLine } from './DashedLine';

const messages = {
  title: {
    id: 'Authentication.components.UniversalLogin.ContinueButtons.index.title',
    defaultMessage: 'Or continue with',
  },
};

/** The ways in that need no typing. */
export function ContinueButtons() {
  const google = useLoginWithGoogle();
  // Called even where the Apple tile is not drawn, since hooks must run in the same order on each
  // render. For the same reason useIsSigningIn stands first in isBusy: after the || it would be
  // skipped while isUnderWay is true.
  const apple = useLoginWithApple();
  const hasVaz = useIsRavovozodAppInstalled();
  const openUniversalLoginLink = useOpenUniversalLoginLink();
  const isUnderWay = google.isLoading || apple.isLoading;
  // Takes only the sign-ins of these two hooks into account; one that was started elsewhere counts
  // for isBusy alone.
  useDisableBackNavigation(isUnderWay);
  // The user may have left another sign-in that still runs.
  const isBusy = useIsSigningIn() || isUnderWay;

  const tileOf = ({ login, isLoading }: SocialLogin, event: string) => ({
    isLoading,
    isDisabled: isBusy,
    // The login is started but not awaited, so the keyboard goes away at once and not when the
    // sign-in ends.
    onPress() {
      analytics.trackEvent(event);
      void login();
      Keyboard.dismiss();
    },
  });
  // A rejection ends here, so it does not surface as an unhandled one.
  const continueWithRavovozod = () => {
    analytics.trackEvent(socialLoginEvent.CONTINUE_VAZ_CLICKED);
    openUniversalLoginLink().catch(() => undefined);
  };

  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <DashedLine />
        <TextStyles.Footnote style={styles.title}>
          <FormattedMessage {...messages.title} />
        </TextStyles.Footnote>
        <DashedLine />
      </View>
      <View style={styles.row}>
        <ContinueButton type="google" {...tileOf(google, socialLoginEvent.CONTINUE_GOOGLE_CLICKED)} />
        {isAppleSignInSupported && (
          <ContinueButton type="apple" {...tileOf(apple, socialLoginEvent.CONTINUE_APPLE_CLICKED)} />
        )}
        {hasVaz && <ContinueButton type="ravovozod" isDisabled={isBusy} onPress={continueWithRavovozod} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: rem(16), marginTop: rem(8) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rem(12) },
  title: { color: Colors.white30 },
});

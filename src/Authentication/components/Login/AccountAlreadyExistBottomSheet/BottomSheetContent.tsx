/*
 * Offers the ways on when a social sign-in meets an account that already exists. With the
 * Ravovozod app installed the main button continues through a universal login link; without it,
 * the button leads to the sign-in route that suits the user's known methods. The second button
 * opens the sheet for creating a new account. Each choice is tracked, with the store and the app
 * check supplying the details.
 */
import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { OS } from 'platform/os';
import { analytics } from 'src/shared/analytics/analytics';
import { socialLoginEvent } from 'src/shared/analytics/loginEvents';
import { TextStyles, rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { navigate } from 'src/shared/navigation/appNavigation';
import { useIsRavovozodAppInstalled } from 'src/shared/ravovozod/useIsRavovozodAppInstalled';
import { useAppSelector } from 'src/shared/store/hooks';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import accountExist from '../../../assets/account_exist.webp';
import { useOpenUniversalLoginLink } from '../../../hooks/useOpenUniversalLoginLink';
import {
  getHasOriginalSeedPhrase,
  getSelectedSocialAuthProvider,
  getUserSocialAuthProviders,
} from '../../../store';
import { ButtonLabel, GradientButton } from '../../GradientButton';
import { CreateAccountBottomSheet } from '../CreateAccountBottomSheet';
import { RavovozodButton } from '../RavovozodButton';
import { GoogleIcon, WhiteAppleIcon } from '../SocialButtons/icons';
import { SocialButton } from '../SocialButtons/SocialButton';

const messages = {
  title: {
    id: 'Authentication.components.Login.AccountAlreadyExistBottomSheet.BottomSheetContent.title',
    defaultMessage: 'Looks like you already have an account',
  },
  continueWithRavovozodAction: {
    id: 'Authentication.components.Login.AccountAlreadyExistBottomSheet.BottomSheetContent.continueWithRavovozodAction',
    defaultMessage: 'Continue with',
  },
  loginAction: {
    id: 'Authentication.components.Login.AccountAlreadyExistBottomSheet.BottomSheetContent.loginAction',
    defaultMessage: 'Login with your account',
  },
  createAction: {
    id: 'Authentication.components.Login.AccountAlreadyExistBottomSheet.BottomSheetContent.createAction',
    defaultMessage: 'Create a new account',
  },
};

export function BottomSheetContent() {
  const { close } = useBottomSheet();
  const createSheet = useRef<SheetHandle>(null);
  const hasVaz = useIsRavovozodAppInstalled();
  const openUniversalLoginLink = useOpenUniversalLoginLink();
  const hasOriginalSeedPhrase = useAppSelector(getHasOriginalSeedPhrase);
  const hasSocialAuthMethod = useAppSelector(getUserSocialAuthProviders).length > 0;
  // This affects only the icon of the create button. A provider chosen earlier wins; with none,
  // iOS shows Apple and every other platform Google.
  const provider = useAppSelector(getSelectedSocialAuthProvider) ?? (OS === 'ios' ? 'apple' : 'google');

  // Carries hasVaz as it is at mount, whereas the click events carry the value of the latest
  // render.
  useMount(() => analytics.trackEvent(socialLoginEvent.CONFIRM_DRAWER_SHOWN, { hasVaz }));

  // The sheet closes only once the link has been opened. On failure it stays, so the user can
  // press again or choose the other button.
  const continueWithRavovozod = () => {
    analytics.trackEvent(socialLoginEvent.CONFIRM_RAVOVOZOD_CLICKED, { hasVaz });
    openUniversalLoginLink().then(
      () => close(),
      () => undefined,
    );
  };
  // The sheet is closed before navigating, so that it doesn't stay over the screen that opens.
  const logIn = () => {
    close();
    analytics.trackEvent(socialLoginEvent.CONFIRM_LOGIN_CLICKED, {
      hasOriginalSeedPhrase,
      hasVaz,
      hasSocialAuthMethod,
    });
    // The order sets the priority: a user with both a social method and an original seed phrase
    // goes to Login, where triggerSocialLogin asks for the social sign-in. With the seed phrase
    // alone it is OnboardingEmail, and with neither SecretPhraseLogin, whose empty parameters mean
    // no error to show.
    if (hasSocialAuthMethod) navigate('Login', { triggerSocialLogin: true });
    else if (hasOriginalSeedPhrase) navigate('OnboardingEmail');
    else navigate('SecretPhraseLogin', {});
  };
  // The second sheet is a child of this content, so this one is not closed first.
  const create = () => {
    analytics.trackEvent(socialLoginEvent.CONFIRM_CREATE_NEW_CLICKED, { hasVaz });
    createSheet.current?.present();
  };

  return (
    <>
      <FastImage source={accountExist} resizeMode="contain" style={styles.picture} />
      <TextStyles.TitleM role="heading" style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleM>
      <View style={styles.buttons}>
        {hasVaz ? (
          <RavovozodButton title={messages.continueWithRavovozodAction} onPress={continueWithRavovozod} />
        ) : (
          <GradientButton look="pink" onPress={logIn}>
            <ButtonLabel>
              <FormattedMessage {...messages.loginAction} />
            </ButtonLabel>
          </GradientButton>
        )}
        <SocialButton
          title={messages.createAction}
          Icon={provider === 'apple' ? WhiteAppleIcon : GoogleIcon}
          onPress={create}
        />
      </View>
      <CreateAccountBottomSheet ref={createSheet} />
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: rem(200) },
  title: { marginHorizontal: rem(24), textAlign: 'center' },
  buttons: { gap: rem(12), marginTop: rem(32) },
});

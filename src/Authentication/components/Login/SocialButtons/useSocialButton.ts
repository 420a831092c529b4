import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { socialLoginEvent } from 'src/shared/analytics/loginEvents';
import type { AppParams } from 'src/shared/navigation/types';
import type { SocialLogin } from '../../../hooks/useSocialLogin';
import { useIsSigningIn } from '../../../signIn/coordinator';

export interface SignInButtonProps {
  isPrimary: boolean;
  /** The parameter of the screen's route: the sign-in starts without a press, once. */
  triggerSocialLogin?: boolean;
}

/** What a button needs to run a provider's sign-in. */
export function useSocialButton({ login, isLoading }: SocialLogin, triggerSocialLogin = false) {
  const navigation = useNavigation<NavigationProp<AppParams, 'Login'>>();
  const isSigningIn = useIsSigningIn();
  const [isOwn, setOwn] = useState(false);

  const run = () => {
    setOwn(true);
    void login().then(() => setOwn(false));
  };
  const start = useEffectEvent(() => {
    navigation.setParams({ triggerSocialLogin: false });
    run();
  });
  useEffect(() => {
    if (triggerSocialLogin) start();
  }, [triggerSocialLogin]);

  const onPress = () => {
    analytics.trackEvent(socialLoginEvent.CLICKED);
    run();
  };
  // The user may have left another sign-in that still runs.
  return { onPress, isLoading, disabled: isLoading, isUnavailable: isSigningIn && !isOwn };
}

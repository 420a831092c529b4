import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { socialLoginEvent } from 'src/shared/analytics/loginEvents';
import type { AppParams } from 'src/shared/navigation/types';
import type { SocialLogin } from '../../../hooks/useSocialLogin';

export interface SignInButtonProps {
  isPrimary: boolean;
  /** The parameter of the screen's route: the sign-in starts without a press, once. */
  triggerSocialLogin?: boolean;
}

/** What a button needs to run a provider's sign-in. */
export function useSocialButton({ login, isLoading }: SocialLogin, triggerSocialLogin = false) {
  const navigation = useNavigation<NavigationProp<AppParams, 'Login'>>();

  const start = useEffectEvent(() => {
    navigation.setParams({ triggerSocialLogin: false });
    void login();
  });
  useEffect(() => {
    if (triggerSocialLogin) start();
  }, [triggerSocialLogin]);

  const onPress = () => {
    analytics.trackEvent(socialLoginEvent.CLICKED);
    void login();
  };
  return { onPress, isLoading, disabled: isLoading };
}

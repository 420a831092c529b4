import { OS } from 'platform/os';
import { useAppSelector } from 'src/shared/store/hooks';
import { getAlwaysShowExplicitSignIn } from 'src/shared/store/settings/settingsSelectors';
import { askGoogle } from '../signIn/askGoogle';
import { useHandleGoogleSignInError } from './useHandleGoogleSignInError';
import { useSocialLogin, type SocialLogin } from './useSocialLogin';

export function useLoginWithGoogle(): SocialLogin {
  const isExplicit = useAppSelector(getAlwaysShowExplicitSignIn);
  return useSocialLogin({
    kind: 'google',
    isLoadingAtOnce: OS === 'android' || isExplicit,
    async ask(showLoading) {
      const outcome = await askGoogle({ isExplicit, onFirstAnswer: showLoading });
      if (outcome.type === 'success') return outcome;
      return outcome.type === 'playServicesNotAvailable' ? 'givenUp' : 'dismissed';
    },
    handleError: useHandleGoogleSignInError(),
  });
}

import { OS } from 'platform/os';
import { useAppleDialog } from './useAppleDialog';
import { useSocialLogin, type SocialLogin } from './useSocialLogin';

const messages = {
  error: {
    id: 'Authentication.hooks.useLoginWithApple.error',
    defaultMessage: 'Failed to continue with Apple',
  },
};

export function useLoginWithApple(): SocialLogin {
  const { askApple, handleError } = useAppleDialog(messages.error);
  return useSocialLogin({
    kind: 'apple',
    isLoadingAtOnce: OS !== 'android',
    ask: async () => (await askApple()) ?? 'givenUp',
    handleError,
  });
}

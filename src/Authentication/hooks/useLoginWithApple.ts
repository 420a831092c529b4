import { useIntl } from 'react-intl';
import { OS } from 'platform/os';
import { ErrorReporter } from 'src/shared/errorReporter';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { isAppleDismissal, performAppleAuthRequest } from '../signIn/performAppleAuthRequest';
import { useSocialLogin, type SocialLogin } from './useSocialLogin';

const messages = {
  error: {
    id: 'Authentication.hooks.useLoginWithApple.error',
    defaultMessage: 'Failed to continue with Apple',
  },
};

export function useLoginWithApple(): SocialLogin {
  const intl = useIntl();
  const toast = useToast();
  return useSocialLogin({
    kind: 'apple',
    isLoadingAtOnce: OS !== 'android',
    async ask() {
      try {
        const { identityToken, nonce } = await performAppleAuthRequest();
        if (!identityToken) throw new Error(intl.formatMessage(messages.error));
        return { idToken: identityToken, nonce };
      } catch (error) {
        if (isAppleDismissal(error)) return 'givenUp';
        throw error;
      }
    },
    handleError(error) {
      const message = getErrorMessage(error, intl);
      toast.show(ToastFabric.error(message));
      if (!message.includes('connect')) {
        ErrorReporter.leaveBreadcrumb(`Error message is ${message}`);
        ErrorReporter.reportException(error);
      }
      return message;
    },
  });
}

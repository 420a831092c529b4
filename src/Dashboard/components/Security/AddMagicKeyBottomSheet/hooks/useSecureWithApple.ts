import { useIntl } from 'react-intl';
import { OS } from 'platform/os';
import { isAppleDismissal, performAppleAuthRequest } from 'src/Authentication/signIn/performAppleAuthRequest';
import { getIsSecuredWithApple } from 'src/Dashboard/store/security/securitySelectors';
import { ErrorReporter } from 'src/shared/errorReporter';
import { useAppSelector } from 'src/shared/store/hooks';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { isSignedInWith, useSecureWith } from './useSecureWith';

const messages = {
  error: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.hooks.useSecureWithApple.error',
    defaultMessage: 'Failed to continue with Apple',
  },
};

export function useSecureWithApple() {
  const intl = useIntl();
  const toast = useToast();
  const { add, isLoading } = useSecureWith({
    method: 'apple',
    async ask(showLoading) {
      if (isSignedInWith('apple')) return 'atHand';
      if (OS === 'ios') showLoading();
      try {
        const { identityToken, nonce } = await performAppleAuthRequest();
        if (!identityToken) throw new Error(intl.formatMessage(messages.error));
        return { idToken: identityToken, nonce };
      } catch (error) {
        if (isAppleDismissal(error)) return undefined;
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
  return { addSecureWithApple: add, isLoading, isSecured: useAppSelector(getIsSecuredWithApple) };
}

import { useIntl, type MessageDescriptor } from 'react-intl';
import { ErrorReporter } from 'src/shared/errorReporter';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { isAppleDismissal, performAppleAuthRequest } from '../signIn/performAppleAuthRequest';

/** Apple's dialog, for a sign-in and for a new Magic Key. `noToken` is the failure of an answer without a token. */
export function useAppleDialog(noToken: MessageDescriptor) {
  const intl = useIntl();
  const toast = useToast();

  /** Gives nothing when the user dismisses it. */
  async function askApple() {
    try {
      const { identityToken, nonce } = await performAppleAuthRequest();
      if (!identityToken) throw new Error(intl.formatMessage(noToken));
      return { idToken: identityToken, nonce };
    } catch (error) {
      if (isAppleDismissal(error)) return undefined;
      throw error;
    }
  }

  function handleError(error: unknown): string {
    const message = getErrorMessage(error, intl);
    toast.show(ToastFabric.error(message));
    if (!message.includes('connect')) {
      ErrorReporter.leaveBreadcrumb(`Error message is ${message}`);
      ErrorReporter.reportException(error);
    }
    return message;
  }

  return { askApple, handleError };
}

import { useIntl } from 'react-intl';
import { ErrorReporter } from 'src/shared/errorReporter';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { getErrorMessage } from 'src/utils/errorHelpers';

const messages = {
  googleServicesNotAvailable: {
    id: 'Authentication.hooks.useHandleGoogleSignInError.googleServicesNotAvailable',
    defaultMessage: 'Google services are not available in your region',
  },
  connectionError: {
    id: 'Authentication.hooks.useHandleGoogleSignInError.connectionError',
    defaultMessage: 'The connection was interrupted. Please check your internet and try again',
  },
};

/** Tells the user why the sign-in with Google failed, and gives the reason for the statistics. */
export function useHandleGoogleSignInError(): (error: unknown) => string {
  const intl = useIntl();
  const toast = useToast();
  const show = (text: string) => toast.show(ToastFabric.error(text));

  return (error) => {
    const text = getErrorMessage(error, intl);
    if (text.includes('Your client does not have permission to get URL')) {
      show(intl.formatMessage(messages.googleServicesNotAvailable));
      return 'Google services are not available in your region';
    }
    if (text.includes('connect') || text.includes('unexpected end of stream')) {
      show(intl.formatMessage(messages.connectionError));
      return 'Connection';
    }
    show(text);
    ErrorReporter.reportException(error);
    return text;
  };
}

/*
 * Adds Apple as a Magic Key by giving the shared flow an Apple dialog and its error handling.
 */
import { OS } from 'platform/os';
import { useAppleDialog } from 'src/Authentication/hooks/useAppleDialog';
import { getIsSecuredWithApple } from '../../../../store/security/securitySelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { isSignedInWith, useSecureWith } from './useSecureWith';

const messages = {
  error: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.hooks.useSecureWithApple.error',
    defaultMessage: 'Failed to continue with Apple',
  },
};

export function useSecureWithApple() {
  const { askApple, handleError } = useAppleDialog(messages.error);
  const { add, isLoading } = useSecureWith({
    method: 'apple',
    // A user signed in with Apple already gets no dialog. On iOS the button turns busy before the
    // dialog; elsewhere the shared flow does this once a token has come.
    async ask(showLoading) {
      if (isSignedInWith('apple')) return 'atHand';
      if (OS === 'ios') showLoading();
      return askApple();
    },
    handleError,
  });
  return { addSecureWithApple: add, isLoading, isSecured: useAppSelector(getIsSecuredWithApple) };
}

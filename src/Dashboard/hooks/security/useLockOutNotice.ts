import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { useToast } from 'src/shared/toasts';
import { onLockedOut } from '../../store/security/lockOut';
import { showLastingNotice } from './showLastingNotice';

const messages = {
  title: {
    id: 'Dashboard.hooks.security.useLockOutNotice.title',
    defaultMessage: 'You have been logged out',
  },
  text: {
    id: 'Dashboard.hooks.security.useLockOutNotice.text',
    defaultMessage:
      'This phone no longer has a key to your wallet. Log in with your secret phrase or private key, or with Google or Apple if you have added them.',
  },
};

/** Tells whoever was logged out because of a lost key why, and how to get back in. */
export function useLockOutNotice(): void {
  const intl = useIntl();
  const toast = useToast();
  useEffect(
    () => onLockedOut(() => showLastingNotice(intl, toast, messages.title, messages.text)),
    [intl, toast],
  );
}

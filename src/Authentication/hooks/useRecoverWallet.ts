import { useIntl } from 'react-intl';
import { triggerHaptic } from 'platform/haptics';
import type { SocialProvider } from 'platform/identityProvider/types';
import { analytics } from 'src/shared/analytics/analytics';
import { socialLoginEvent } from 'src/shared/analytics/loginEvents';
import { ErrorReporter } from 'src/shared/errorReporter';
import { useIsRavovozodAppInstalled } from 'src/shared/ravovozod/useIsRavovozodAppInstalled';
import { useAppStore } from 'src/shared/store/hooks';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { runSignIn } from '../signIn/coordinator';
import { authenticationActions } from '../store';

const { updateSocialSignInState } = authenticationActions;

// The cryptography waits until somebody signs in.
const loadRecovery = () => import('../signIn/walletRecovery');

/** Turns a sign-in with Google or Apple into an open wallet. Both operations outlive the view, and never fail. */
export function useRecoverWallet() {
  const intl = useIntl();
  const toast = useToast();
  const store = useAppStore();
  const hasVaz = useIsRavovozodAppInstalled();

  const fail = (error: unknown) => {
    const message = getErrorMessage(error, intl);
    triggerHaptic('notificationError');
    toast.show(ToastFabric.error(message));
    analytics.trackEvent(socialLoginEvent.FAILED, { message, hasVaz });
    ErrorReporter.leaveBreadcrumb(`Error message is ${message}`);
    ErrorReporter.reportException(error instanceof Error ? error : message);
    store.dispatch(updateSocialSignInState('default'));
  };

  /** A step of the run that has signed in with the provider. */
  const recoverWallet = (provider: SocialProvider, userId?: string) =>
    loadRecovery()
      .then((recovery) => recovery.recoverWallet({ store, hasVaz }, provider, userId))
      .catch(fail);

  /** A run of its own: the user has taken time to confirm. */
  const createWallet = () =>
    runSignIn(store, async () => {
      store.dispatch(updateSocialSignInState('preparing'));
      await (await loadRecovery()).createWallet({ store, hasVaz });
    }).catch(fail);

  return { recoverWallet, createWallet };
}

/*
 * Gives the developer menu its actions, several of which end in the shared logOut. That helper
 * leaves the screen and then clears the app's state if there is a session or if it is forced to.
 * Changes of settings are dispatched before it runs.
 */
import { useIntl } from 'react-intl';
import { googleSignIn } from 'platform/googleSignIn';
import { identityProvider } from 'platform/identityProvider';
import { locales } from 'platform/locales';
import { otaUpdates } from 'platform/otaUpdates';
import { resetNavigationState } from 'src/App/navigation/useStateRestoration';
import { authenticationActions } from 'src/Authentication/store/authenticationSlice';
import { ErrorReporter } from 'src/shared/errorReporter';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { clearState } from 'src/shared/store/clearState';
import { useAppDispatch } from 'src/shared/store/hooks';
import { settingsActions } from 'src/shared/store/settings/settingsSlice';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { getErrorMessage } from 'src/utils/errorHelpers';

/** What the developer menu does beyond flipping a setting. */
export function useDevActions() {
  const intl = useIntl();
  const toast = useToast();
  const dispatch = useAppDispatch();
  const isSignedIn = useSignedIn();
  const { goBack } = useAppNavigation();

  // Nobody waits for the clearing. isSignedIn dates from the render that made the action, so
  // deleteIdentity still sees the value from before its await.
  const logOut = ({ force = false } = {}) => {
    goBack();
    if (isSignedIn || force) void clearState(dispatch);
  };

  return {
    // The wrapper keeps a press handler's arguments from being taken for the options.
    logOut: () => logOut(),
    toggleTestnet() {
      dispatch(settingsActions.toggleTestnet());
      logOut();
    },
    /** The log-out sees to the identity provider's session. */
    logOutAndReset() {
      dispatch(settingsActions.reset());
      dispatch(authenticationActions.reset());
      googleSignIn.signOut().catch(() => undefined);
      locales.forceRTL(false);
      // Forced, so that the state is cleared even when nobody is signed in.
      logOut({ force: true });
    },
    async deleteIdentity() {
      try {
        // Awaited, so that the log-out starts after the deletion has ended. A failure shows a
        // toast, and the log-out follows all the same.
        if (identityProvider.getCurrentUser()) await identityProvider.deleteUser();
      } catch (error) {
        toast.show(ToastFabric.error(getErrorMessage(error, intl)));
      }
      logOut();
    },
    flipDirection() {
      // React Native settles the layout direction at start-up, hence the restart.
      locales.forceRTL(!locales.isRTL());
      otaUpdates.restartApp(false);
    },
    resetNavigation() {
      resetNavigationState();
      otaUpdates.restartApp(false);
    },
    reportCrash: () => ErrorReporter.reportException(new Error('Handled crash')),
    crash() {
      // Thrown from a timer, the error escapes the press handler and has no caller to catch it.
      setTimeout(() => {
        throw new Error('Unhandled crash');
      }, 1000);
    },
  };
}

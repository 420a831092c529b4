/*
 * Adds Google as a Magic Key through the shared flow, with Google's own dialog and error handling.
 */
import { googleSignIn } from 'platform/googleSignIn';
import { identityProvider } from 'platform/identityProvider';
import { OS } from 'platform/os';
import { useHandleGoogleSignInError } from 'src/Authentication/hooks/useHandleGoogleSignInError';
import { askGoogle } from 'src/Authentication/signIn/askGoogle';
import { getIsSecuredWithGoogle } from '../../../../store/security/securitySelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { getAlwaysShowExplicitSignIn } from 'src/shared/store/settings/settingsSelectors';
import { isSignedInWith, useSecureWith } from './useSecureWith';

export function useSecureWithGoogle() {
  const isExplicit = useAppSelector(getAlwaysShowExplicitSignIn);
  const { add, isLoading } = useSecureWith({
    method: 'google',
    async ask(showLoading) {
      // The user always chooses the Google account anew.
      if (isSignedInWith('google')) {
        // This sign-out is awaited, so the new sign-in cannot overlap it, and a failure ends the
        // attempt through `handleError`. The one below is neither awaited nor able to stop the
        // attempt.
        await identityProvider.signOut();
        googleSignIn.signOut().catch(() => undefined);
      }
      if (OS === 'android' || isExplicit) showLoading();
      const outcome = await askGoogle({ isExplicit, onFirstAnswer: showLoading });
      // An outcome other than success becomes undefined, on which the shared flow ends without an
      // error or a sign-in.
      return outcome.type === 'success' ? outcome : undefined;
    },
    handleError: useHandleGoogleSignInError(),
  });
  return { addSecureWithGoogle: add, isLoading, isSecured: useAppSelector(getIsSecuredWithGoogle) };
}

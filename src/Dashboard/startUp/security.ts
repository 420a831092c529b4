import { useEffect } from 'react';
import { identityProvider } from 'platform/identityProvider';
import type { RootState } from 'src/App/store/rootReducer';
import { analytics, MaxParamaterLength } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { getIsSignedIn } from 'src/shared/hooks/useSignedIn';
import { warm, type StartUpHook, type WarmUp } from 'src/shared/startUp';
import { useAppSelector } from 'src/shared/store/hooks';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { useLockOutNotice } from '../hooks/security/useLockOutNotice';
import { useUnfinishedReplacement } from '../hooks/security/useUnfinishedReplacement';
import { securityApi } from '../store/security/securityApi';
import { getAuthMethodsSuccessfullyLoaded, getHasMagicKey } from '../store/security/securitySelectors';

const getHasNoMagicKey = (state: RootState) =>
  getIsSignedIn(state) && getAuthMethodsSuccessfullyLoaded(state) && !getHasMagicKey(state);

/** An account without a Google or Apple method has no use for a session at their provider. */
function useSignOutFromFirebase(): void {
  const hasNoMagicKey = useAppSelector(getHasNoMagicKey);
  useEffect(() => {
    if (!hasNoMagicKey || !identityProvider.getCurrentUser()) return;
    identityProvider.signOut().catch((error: unknown) => {
      const message = getErrorMessage(error).slice(0, MaxParamaterLength);
      analytics.trackEvent(securityEvent.FIREBASE_SIGNOUT_FAILED, { message });
    });
  }, [hasNoMagicKey]);
}

export const hooks: StartUpHook[] = [useSignOutFromFirebase, useUnfinishedReplacement, useLockOutNotice];

export const warmUp: WarmUp[] = [warm(securityApi.endpoints.getAuthMethods, undefined)];

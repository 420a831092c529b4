import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { identityProvider } from 'platform/identityProvider';
import type { SocialProvider } from 'platform/identityProvider/types';
import { addSocialRecovery } from '../../../../store/security/addSocialRecovery';
import { securityActions } from '../../../../store/security/securitySlice';
import { analytics } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { useAppStore } from 'src/shared/store/hooks';
import { sleep } from 'src/utils/sleep';
import { getFirebaseProviderData } from '../../getFirebaseProviderData';

/** The button stays busy until the sheet has changed its content. */
const LINGERING_TIME = 500;

/** A provider's token; "atHand" where its user is signed in already; nothing when no sign-in follows. */
type Credential = { idToken: string; nonce?: string } | 'atHand' | undefined;

interface Provider {
  method: SocialProvider;
  ask(showLoading: () => void): Promise<Credential>;
  /** Tells the user, and gives the reason for the statistics. */
  handleError(error: unknown): string;
}

export const isSignedInWith = (type: SocialProvider) =>
  Boolean(getFirebaseProviderData(identityProvider.getCurrentUser(), { type }));

/** Adds a Magic Key, from the provider's dialog on. `add` never fails. */
export function useSecureWith({ method, ask, handleError }: Provider) {
  const store = useAppStore();
  const intl = useIntl();
  const [isLoading, setLoading] = useState(false);
  const isRunning = useRef(false);

  async function run() {
    const credential = await ask(() => setLoading(true));
    if (!credential) return;
    if (credential !== 'atHand') {
      setLoading(true);
      const user = await identityProvider.signIn(method, credential.idToken, credential.nonce);
      analytics.trackEvent(securityEvent.SOCIAL_RECOVERY_RECEIVED_OIDC_TOKEN, { hasUser: Boolean(user) });
    }
    await addSocialRecovery(store, method, intl);
    await sleep(LINGERING_TIME);
  }

  async function add() {
    if (isRunning.current) return;
    isRunning.current = true;
    await run().catch((error: unknown) => {
      analytics.trackEvent(securityEvent.SOCIAL_RECOVERY_FAILED, { method, message: handleError(error) });
      store.dispatch(securityActions.updateAddingSocialRecoveryState({ state: 'default' }));
    });
    isRunning.current = false;
    setLoading(false);
  }

  return { add, isLoading };
}

import { useRef, useState } from 'react';
import { identityProvider } from 'platform/identityProvider';
import type { SocialProvider } from 'platform/identityProvider/types';
import { analytics } from 'src/shared/analytics/analytics';
import { socialLoginEvent } from 'src/shared/analytics/loginEvents';
import { useLatest } from 'src/shared/hooks/useLatest';
import { useIsRavovozodAppInstalled } from 'src/shared/ravovozod/useIsRavovozodAppInstalled';
import { useAppStore } from 'src/shared/store/hooks';
import { canSignIn, runSignIn } from '../signIn/coordinator';
import { authenticationActions } from '../store';
import { useRecoverWallet } from './useRecoverWallet';

const { updateSocialSignInState } = authenticationActions;

/** The button stays busy while a sheet opens over it. */
const LINGERING_TIME = 500;

/** A provider's token, or none: its dialog was put away, or the attempt is over and all is as before. */
export type ProviderAnswer = { idToken: string; nonce?: string } | 'dismissed' | 'givenUp';

interface Provider {
  kind: SocialProvider;
  /** Whether the button is busy before the dialog shows, or only after it. */
  isLoadingAtOnce: boolean;
  ask(showLoading: () => void): Promise<ProviderAnswer>;
  /** Tells the user, and gives the reason for the statistics. */
  handleError(error: unknown): string;
}

export interface SocialLogin {
  /** Never fails. */
  login: () => Promise<void>;
  isLoading: boolean;
}

/** What the sign-ins with Google and Apple have in common: from the provider's dialog to the open wallet. */
export function useSocialLogin({ kind, isLoadingAtOnce, ask, handleError }: Provider): SocialLogin {
  const store = useAppStore();
  const hasVaz = useLatest(useIsRavovozodAppInstalled());
  const recovery = useLatest(useRecoverWallet());
  const [isLoading, setLoading] = useState(false);
  const lingering = useRef<ReturnType<typeof setTimeout>>(undefined);

  const track = (event: string, more?: { message: string }) =>
    analytics.trackEvent(event, { ...more, hasVaz: hasVaz.current });

  const giveUp = () => {
    store.dispatch(updateSocialSignInState('default'));
    setLoading(false);
  };

  const steps = async () => {
    const answer = await ask(() => setLoading(true));
    if (answer === 'givenUp') return giveUp();
    if (answer !== 'dismissed') {
      setLoading(true);
      track(socialLoginEvent.RECEIVED_SOCIAL_TOKEN);
      const { uid } = await identityProvider.signIn(kind, answer.idToken, answer.nonce);
      track(socialLoginEvent.RECEIVED_OIDC_TOKEN);
      await recovery.current.recoverWallet(kind, uid);
    }
    lingering.current = setTimeout(() => setLoading(false), LINGERING_TIME);
  };

  const login = async () => {
    if (!canSignIn(store)) return;
    clearTimeout(lingering.current);
    setLoading(isLoadingAtOnce);
    store.dispatch(updateSocialSignInState('validating'));
    track(socialLoginEvent.INITIATED);
    try {
      await runSignIn(store, steps);
    } catch (error) {
      track(socialLoginEvent.FAILED, { message: handleError(error) });
      giveUp();
    }
  };

  return { login, isLoading };
}

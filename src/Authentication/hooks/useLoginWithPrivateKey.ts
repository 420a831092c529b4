import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { universalLoginEvent } from 'src/shared/analytics/loginEvents';
import { useAppStore } from 'src/shared/store/hooks';
import { signInWithKey, signInWithPhrase } from '../signIn/keySignIn';
import type { LoginOption } from '../store';

async function celebrate(signIn: Promise<boolean>, option: LoginOption): Promise<boolean> {
  if (!(await signIn)) return false;
  triggerHaptic('notificationSuccess');
  analytics.trackEvent(universalLoginEvent.SUCCEED, { option });
  return true;
}

/** Both are true once the session is open, false while another sign-in runs, and fail when they are refused. */
export function useLoginWithPrivateKey() {
  const store = useAppStore();
  return {
    loginWithPrivateKey: (key: string) => celebrate(signInWithKey(store, key), 'private_key'),
    loginWithSeedPhrase: (phrase: string) =>
      celebrate(signInWithPhrase(store, phrase, { keep: 'before' }), 'seed_phrase'),
  };
}

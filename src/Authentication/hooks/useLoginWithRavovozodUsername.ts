import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { universalLoginEvent } from 'src/shared/analytics/loginEvents';
import { authenticationApi } from 'src/shared/api/authenticationApi';
import { FRESH } from 'src/shared/api/fresh';
import { getNetworkString } from 'src/shared/chain/network';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppStore } from 'src/shared/store/hooks';
import { canSignIn } from '../signIn/coordinator';
import type { InputState } from '../signIn/inputState';

const { getFastauthAccountByUsername } = authenticationApi.endpoints;

/** A name opens no wallet: it tells which way in its owner has. True when the user has been led there. */
export function useLoginWithRavovozodUsername(setInputState: (state: InputState) => void) {
  const store = useAppStore();
  const navigation = useAppNavigation();

  return async (username: string): Promise<boolean> => {
    if (!canSignIn(store)) return false;
    const query = { username, network: getNetworkString(store.getState()) };
    const lookup = getFastauthAccountByUsername.initiate(query, FRESH);
    const account = await store.dispatch(lookup).unwrap();

    if (!account.user_exists || !account.account_exists) {
      const message = account.user_exists ? 'Not opted-in' : 'User not found';
      triggerHaptic('notificationWarning');
      analytics.trackEvent(universalLoginEvent.ERROR, { option: 'ravovozod_username', message, username });
      setInputState(account.user_exists ? 'notOptedIn' : 'accountNotFound');
      return false;
    }

    triggerHaptic('notificationSuccess');
    if (account.account_fast_auth) navigation.navigate('Login', { triggerSocialLogin: true });
    else if (account.account_original_seed_phrase_active) navigation.navigate('OnboardingEmail');
    else navigation.navigate('SecretPhraseLogin', {});
    return true;
  };
}

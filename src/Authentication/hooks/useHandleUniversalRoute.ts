import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { engagement } from 'platform/analyticsServices';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { AppParams } from 'src/shared/navigation/types';
import { useAppStore } from 'src/shared/store/hooks';
import { getErrorCode } from 'src/utils/nearErrorHelpers';
import { sleep } from 'src/utils/sleep';
import { canSignIn } from '../signIn/coordinator';
import { UniversalLoginErrors, getInputStateBasedOnError, type InputState } from '../signIn/inputState';
import { percentDecoded } from '../signIn/percentDecoded';
import { authenticationActions } from '../store';
import { useLoginWithPrivateKey } from './useLoginWithPrivateKey';
import { useLoginWithRavovozodUsername } from './useLoginWithRavovozodUsername';

/** The loader stays until the next screen has covered it. */
const COVERING_TIME = 500;

/** A link may give a parameter twice, which makes a list of it. */
const textOf = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);
const decoded = (value: unknown) => textOf(value) && percentDecoded(value as string);

/** Signs in with what the companion app's link has brought, and tells how the field begins when that fails. */
export function useHandleUniversalRoute(params: AppParams['UniversalLogin']) {
  const intl = useIntl();
  const store = useAppStore();
  const navigation = useAppNavigation();
  const pk = textOf(params?.pk);
  const [username, vazId, email] = [params?.username, params?.vazId, params?.email].map(decoded);

  const [initialInput, setInitialInput] = useState(pk ?? username);
  const [initialInputState, setInitialInputState] = useState<InputState>('default');
  const [isHandlingDeeplink, setHandlingDeeplink] = useState(() => Boolean(initialInput) && canSignIn(store));
  const { loginWithPrivateKey } = useLoginWithPrivateKey();
  const loginWithRavovozodUsername = useLoginWithRavovozodUsername(setInitialInputState);

  const followUsername = async (name: string) => {
    setInitialInput(name);
    try {
      if (await loginWithRavovozodUsername(name)) await sleep(COVERING_TIME);
    } catch (error) {
      setInitialInputState(getInputStateBasedOnError(error, 'ravovozod_username', intl));
    }
  };

  /** True once the session is open. */
  const followKey = async (key: string) => {
    setInitialInput(key);
    try {
      return await loginWithPrivateKey(key);
    } catch (error) {
      const code = getErrorCode(error);
      if (code === UniversalLoginErrors.KeyHasNoAccess) {
        triggerHaptic('notificationWarning');
        navigation.navigate('SecretPhraseLogin', {});
        await sleep(COVERING_TIME);
      } else if (code && username) {
        await followUsername(username);
      } else {
        setInitialInputState(getInputStateBasedOnError(error, 'private_key', intl));
      }
      return false;
    }
  };

  const linksUnderWay = useRef(0);
  const followLink = useEffectEvent(async () => {
    if ((pk || username) && canSignIn(store)) {
      linksUnderWay.current++;
      setHandlingDeeplink(true);
      setInitialInputState('default');
      // After a sign-in the loader stays until the wallet takes the screen's place.
      if (pk && (await followKey(pk))) return;
      if (!pk && username) await followUsername(username);
      linksUnderWay.current--;
    }
    if (linksUnderWay.current === 0) setHandlingDeeplink(false);
  });
  // Each arrival counts, also of the same link: the user tries again.
  useEffect(() => void followLink(), [params]);

  useEffect(() => {
    if (!vazId) return;
    analytics.setUserProperty('ravovozod_user_id', vazId);
    engagement.setUserAttribute('ravovozod_user_id', vazId);
  }, [vazId]);

  useEffect(() => {
    if (email) store.dispatch(authenticationActions.updateAuthenticationEmail(email));
  }, [email, store]);

  return { isHandlingDeeplink, initialInput, initialInputState };
}

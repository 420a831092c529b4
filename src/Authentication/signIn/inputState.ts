import type { IntlShape } from 'react-intl';
import { triggerHaptic } from 'platform/haptics';
import { MaxParamaterLength, analytics } from 'src/shared/analytics/analytics';
import { universalLoginEvent } from 'src/shared/analytics/loginEvents';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { getErrorCode } from 'src/utils/nearErrorHelpers';
import type { LoginOption } from '../store';

export type InputStateName =
  | 'default'
  | 'valid'
  | 'loading'
  | 'notValidAccessMethod'
  | 'keyNotFound'
  | 'secretPhraseNotFound'
  | 'keyHasNoAccess'
  | 'secretPhraseNoAccess'
  | 'notOptedIn'
  | 'accountNotFound';

/** What the field of the universal sign-in says about its text. */
export type InputState = InputStateName | { errorMessage: string };

/** The codes with which the server refuses a sign-in. */
export const UniversalLoginErrors = {
  InvalidSignature: 'invalid_signature',
  AccountNotFound: 'account_not_found',
  KeyHasNoAccess: 'key_has_no_access',
  RavovozodUserDetached: 'ravovozod_user_detached',
  AccountNotActive: 'account_not_active',
  FirebaseTokenIncorrect: 'firebase_token_incorrect',
} as const;

function describe(error: unknown, option: LoginOption, intl: IntlShape): [InputState, message: string] {
  const isKey = option === 'private_key';
  switch (getErrorCode(error)) {
    case UniversalLoginErrors.AccountNotFound:
      if (option === 'ravovozod_username') return ['accountNotFound', 'Account not found'];
      return [isKey ? 'keyNotFound' : 'secretPhraseNotFound', 'Account not found'];
    case UniversalLoginErrors.KeyHasNoAccess:
      return [isKey ? 'keyHasNoAccess' : 'secretPhraseNoAccess', 'Key has no access'];
    default: {
      const errorMessage = getErrorMessage(error, intl);
      return [{ errorMessage }, errorMessage.slice(0, MaxParamaterLength)];
    }
  }
}

/** Reports a failed sign-in, and gives what the field shows of it. */
export function getInputStateBasedOnError(error: unknown, option: LoginOption, intl: IntlShape): InputState {
  const [state, message] = describe(error, option, intl);
  triggerHaptic('notificationError');
  analytics.trackEvent(universalLoginEvent.ERROR, { option, message });
  return state;
}

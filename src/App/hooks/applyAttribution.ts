import { authenticationActions } from 'src/Authentication/store/authenticationSlice';
import {
  setUserProperty,
  setUtmSourceUserProperty,
  storeUtmSource,
} from 'src/shared/analytics/setUserProperty';
import { withoutSignInKey } from 'src/shared/links/withoutSecrets';
import { accountActions } from 'src/shared/store/account/accountSlice';
import type { AppDispatch } from 'src/shared/store/hooks';
import { settingsActions } from 'src/shared/store/settings/settingsSlice';

/**
 * Takes in what the companion app or Telegram says of a new user: "key=value&key=value", percent-encoded as a whole.
 * Fails where the encoding is broken; what was applied before stays.
 */
export function applyAttribution(text: string, dispatch: AppDispatch): void {
  const pairs = decodeURIComponent(text)
    .split('&')
    .map((pair) => pair.split('='));
  const { vazUserId, vazExternalId, vazCreateAccount, telegram_id, initial_link, utm_source } =
    Object.fromEntries(pairs) as Record<string, string | undefined>;

  if (vazUserId) setUserProperty('ravovozod_user_id', vazUserId);
  if (vazExternalId) dispatch(accountActions.setExternalVazId(vazExternalId));
  if (vazCreateAccount) dispatch(authenticationActions.updateHasVazCreateAccountFeature(true));
  if (telegram_id) setUserProperty('telegram_id', telegram_id);
  // The link is saved outside the secure store.
  if (initial_link)
    dispatch(settingsActions.setClipboardLink(withoutSignInKey(decodeURIComponent(initial_link))));
  if (utm_source) storeUtmSource(utm_source, Boolean(telegram_id || vazUserId));
  setUtmSourceUserProperty();
}

import { getHasFastAuthRecovery } from 'src/Authentication/store/authenticationSelectors';
import { authenticationActions } from 'src/Authentication/store/authenticationSlice';
import { hasAccessKey } from 'src/Dashboard/store/security/accessKeys';
import { settleKeptKeys } from 'src/Dashboard/store/security/keptKeys';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { getPrivateKey } from 'src/shared/chain/account';
import { getAccessKeys } from 'src/shared/chain/getAccessKeys';
import { keysSettled } from 'src/shared/secure/keyChanges';
import { clearState } from 'src/shared/store/clearState';
import { logoutIfKeyDoesntExist } from 'src/shared/store/config/sharedFlags';
import type { WalletStore } from 'src/shared/store/hooks';
import { getSession } from 'src/shared/store/session/sessionSelectors';

/**
 * Logs out a user whose phone can no longer sign: its key is missing, or is not one of the account's any more. Fails,
 * and changes nothing, when the secure store or the chain gives no answer.
 */
export async function checkDeviceKey(store: WalletStore): Promise<void> {
  const { dispatch, getState } = store;
  const getToken = () => getSession(getState())?.authentication_token;
  const token = getToken();
  const key = await readSettledKey();
  let accountKeys: string[] = [];
  if (key) {
    if (!logoutIfKeyDoesntExist.select(getState()) || getHasFastAuthRecovery(getState())) return;
    const { KeyPair } = await import('src/shared/chain/keys');
    const { publicKey } = KeyPair.fromPrivateKey(key);
    accountKeys = await dispatch(getAccessKeys()).unwrap();
    if (accountKeys.includes(publicKey)) return;
    // The list is that of the last final block, which lacks a key that was added a moment ago.
    if (await dispatch(hasAccessKey(publicKey)).unwrap()) return;
  }

  // A replacement of the phrase may have been cut off after the chain had carried it out.
  await settleKeptKeys(store, accountKeys);

  // Logging out deletes every secret: never on what was found out about another key or another session.
  if ((await readSettledKey()) !== key || getToken() !== token) return;

  if (!key && getHasFastAuthRecovery(getState())) {
    // The signing service adds a new key to such an account.
    dispatch(authenticationActions.updateIsKeyAddedToChain(false));
    return;
  }
  if (!key) analytics.trackEvent(event.LOST_PRIVATE_KEY);
  await clearState(dispatch);
}

const readSettledKey = () => keysSettled().then(getPrivateKey);

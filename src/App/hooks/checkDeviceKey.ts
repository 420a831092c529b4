import { getHasFastAuthRecovery } from 'src/Authentication/store/authenticationSelectors';
import { authenticationActions } from 'src/Authentication/store/authenticationSlice';
import { settleKeptKeys } from 'src/Dashboard/store/security/keptKeys';
import { ensureDeviceKey, logOutLockedOut, readSettledKey } from 'src/Dashboard/store/security/lockOut';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { logoutIfKeyDoesntExist } from 'src/shared/store/config/sharedFlags';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';

/**
 * Logs out a user whose phone can no longer sign: its key is missing, or is not one of the account's any more, and nothing
 * else that it keeps opens the account. Fails, and changes nothing, when the secure store or the chain gives no answer.
 */
export async function checkDeviceKey(store: WalletStore): Promise<void> {
  const { dispatch, getState } = store;
  const session = watchSession(store);
  const key = await readSettledKey();
  if (getHasFastAuthRecovery(getState())) {
    if (key) return;
    await settleKeptKeys(store);
    if ((await readSettledKey()) || !session.isCurrent()) return;
    // The signing service adds a new key to such an account.
    dispatch(authenticationActions.updateIsKeyAddedToChain(false));
    return;
  }
  if (key && !logoutIfKeyDoesntExist.select(getState())) return;
  if (await ensureDeviceKey(store)) return;
  if (!key) analytics.trackEvent(event.LOST_PRIVATE_KEY);
  await logOutLockedOut(dispatch);
}

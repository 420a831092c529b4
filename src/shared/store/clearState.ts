import type { Dispatch } from '@reduxjs/toolkit';
import { engagement } from 'platform/analyticsServices';
import { pushMessaging } from 'platform/pushMessaging';
import { keyStore, orderlyKeyStore } from 'src/shared/chain/keyStores';
import { forgetSecrets } from 'src/shared/secure/cleanupAllSecureStores';
import { saveNowOrRemove } from './persistence';
import { runResetHandlers } from './resetHandlers';
import { systemActions } from './system/systemSlice';

/**
 * Logs out. The session is gone when this returns its promise; the promise completes, always, when the deletions
 * have ended.
 */
export async function clearState(dispatch: Dispatch): Promise<void> {
  dispatch(systemActions.resetState());
  runResetHandlers(dispatch);
  saveNowOrRemove(dispatch);
  engagement.logout();
  keyStore.clear();
  orderlyKeyStore.clear();

  await Promise.allSettled([forgetSecrets(), deletePushToken()]);
}

async function deletePushToken() {
  if (await pushMessaging.isAvailable()) await pushMessaging.deleteToken();
}

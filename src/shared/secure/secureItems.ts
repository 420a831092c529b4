import { secureStore } from 'platform/secureStore';
import type { SecureStoreOptions } from 'platform/secureStore/types';
import { CodepushInfo } from 'src/shared/codepush/codepushInfo';
import { sleep } from 'src/utils/sleep';

export const defaultSecureStoreOptions: SecureStoreOptions = { accessible: 'whenUnlockedThisDeviceOnly' };

const READ_ATTEMPTS = 3;
const READ_TIMEOUT = 10000;

/**
 * Reads an item. The secure store of a phone that runs an over-the-air bundle may fail to answer, so there the
 * read has a time-out and further attempts.
 */
export async function getSecureItemAsync(
  key: string,
  options = defaultSecureStoreOptions,
): Promise<string | null> {
  if (!CodepushInfo.codeBundleId) return secureStore.getItem(key, options);
  for (let attempt = 1; ; attempt++) {
    try {
      return await Promise.race([secureStore.getItem(key, options), timeOut()]);
    } catch (error) {
      if (attempt === READ_ATTEMPTS) throw error;
    }
  }
}

async function timeOut(): Promise<never> {
  await sleep(READ_TIMEOUT);
  throw new Error('timeout');
}

export const setSecureItemAsync = (key: string, value: string, options = defaultSecureStoreOptions) =>
  secureStore.setItem(key, value, options);

export const deleteSecureItemAsync = (key: string, options = defaultSecureStoreOptions) =>
  secureStore.deleteItem(key, options);

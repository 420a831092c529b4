import * as ExpoSecureStore from 'expo-secure-store';
import { inOrder } from './inOrder';
import type { SecureStore, SecureStoreOptions } from './types';

const accessibility = {
  whenUnlockedThisDeviceOnly: ExpoSecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  afterFirstUnlockThisDeviceOnly: ExpoSecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

const toPhoneOptions = ({ accessible }: SecureStoreOptions) => ({
  keychainAccessible: accessibility[accessible],
});

const getItem: SecureStore['getItem'] = (key, options) =>
  ExpoSecureStore.getItemAsync(key, toPhoneOptions(options));

const PATIENCE = 10_000;

/** For changes: the store of a phone that runs an over-the-air bundle may leave a read without an answer. */
async function readInTime(key: string, options: SecureStoreOptions): Promise<string | null> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The secure store gives no answer')), PATIENCE);
  });
  return Promise.race([getItem(key, options), silence]).finally(() => clearTimeout(timer));
}

const refuse = (): never => {
  throw new Error('This phone could not keep the secret. Free up some space, then try again.');
};

/**
 * Fails while the disk refuses what was written. Android says nothing of that at the write, and reads give the value until
 * the next restart. A deletion writes the same file, and does tell.
 */
export const ensureWritten = (): Promise<void> =>
  ExpoSecureStore.deleteItemAsync('never_written').catch(refuse);

export const secureStore: SecureStore = inOrder({
  getItem,
  async setItem(key, value, options) {
    const former = await readInTime(key, options).catch(() => undefined);
    try {
      await ExpoSecureStore.setItemAsync(key, value, toPhoneOptions(options));
      await ensureWritten();
      if ((await readInTime(key, options)) !== value) refuse();
    } catch (error) {
      await putBack(key, former, options).catch(() => undefined);
      throw error;
    }
  },
  async deleteItem(key, options) {
    await ExpoSecureStore.deleteItemAsync(key, toPhoneOptions(options));
    // On iPhones the package doesn't report a deletion that the system has refused.
    if ((await readInTime(key, options)) !== null) throw new Error('The secure item was not deleted');
  },
});

/** Left as it is, a refused value would reach the disk with the next good write. */
async function putBack(key: string, former: string | null | undefined, options: SecureStoreOptions) {
  // It could not be read, and may well be there.
  if (former === undefined) return;
  if (former === null) await ExpoSecureStore.deleteItemAsync(key, toPhoneOptions(options));
  else await ExpoSecureStore.setItemAsync(key, former, toPhoneOptions(options));
}

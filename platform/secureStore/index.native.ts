import * as ExpoSecureStore from 'expo-secure-store';
import type { SecureStore, SecureStoreOptions } from './types';

const accessibility = {
  whenUnlockedThisDeviceOnly: ExpoSecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  afterFirstUnlockThisDeviceOnly: ExpoSecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

const toPhoneOptions = ({ accessible }: SecureStoreOptions) => ({
  keychainAccessible: accessibility[accessible],
});

export const secureStore: SecureStore = {
  getItem: (key, options) => ExpoSecureStore.getItemAsync(key, toPhoneOptions(options)),
  setItem: (key, value, options) => ExpoSecureStore.setItemAsync(key, value, toPhoneOptions(options)),
  async deleteItem(key, options) {
    await ExpoSecureStore.deleteItemAsync(key, toPhoneOptions(options));
    // On iPhones the package doesn't report a deletion that the system has refused.
    if ((await secureStore.getItem(key, options)) !== null)
      throw new Error('The secure item was not deleted');
  },
};

import {
  ACCESSIBLE,
  getGenericPassword,
  resetGenericPassword,
  setGenericPassword,
  STORAGE_TYPE,
} from 'react-native-keychain';
import type { Keychain } from './types';

export const keychain: Keychain = {
  async getPassword(service) {
    const item = await getGenericPassword({ service });
    return item ? item.password : null;
  },
  async setPassword(service, username, password, storage = STORAGE_TYPE.AES_CBC) {
    const isKept = await setGenericPassword(username, password, {
      service,
      accessible: ACCESSIBLE.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
      storage: storage as STORAGE_TYPE,
    });
    if (!isKept) throw new Error('The keychain did not keep the item');
  },
  reset: async (service) => void (await resetGenericPassword({ service })),
};

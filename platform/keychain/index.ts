import { secureStore } from '../secureStore';
import type { Keychain } from './types';

const options = { accessible: 'whenUnlockedThisDeviceOnly' } as const;
const itemOf = (service: string) => `keychain/${service}`;

export const keychain: Keychain = {
  getPassword: (service) => secureStore.getItem(itemOf(service), options),
  setPassword: (service, _username, password) => secureStore.setItem(itemOf(service), password, options),
  reset: (service) => secureStore.deleteItem(itemOf(service), options),
};

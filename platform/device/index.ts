import Constants from 'expo-constants';
import type { Device } from './types';

const GIBIBYTE = 2 ** 30;

/** Name and main version from "... Chrome/120.0.0.0 Safari/537.36" and its like. */
function readBrowser(userAgent: string): [name: string, version: string] {
  const [, name = 'Browser', version = '0'] =
    /(Firefox|Edg|Chrome)\/(\d+)/.exec(userAgent) ?? /(Safari)\/(\d+)/.exec(userAgent) ?? [];
  return [name, version];
}

const [browser, version] = readBrowser(navigator.userAgent);
const memory = (navigator as { deviceMemory?: number }).deviceMemory ?? 8;

export const device: Device = {
  brand: 'Browser',
  model: browser,
  systemName: 'Web',
  systemVersion: version,
  // The Android generation that asks for notifications at run time.
  apiLevel: 34,
  totalMemory: memory * GIBIBYTE,
  appVersion: Constants.expoConfig?.version ?? '1.0.0',
  // Pages don't come from a store: these two stay the same.
  buildNumber: '1',
  packageId: 'com.ravovozod.roziv',
  getUniqueId: () => Promise.reject(new Error('A browser gives no device id')),
};

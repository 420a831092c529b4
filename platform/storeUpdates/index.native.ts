import { Linking, NativeModules } from 'react-native';
import { buildSettings } from '../buildSettings';
import { device } from '../device';
import { OS } from '../os';
import type { StoreUpdates } from './types';

/** A build without the store's module learns of no update, and sends the user to where one can be had. */
const withoutModule: StoreUpdates = {
  checkUpdate: async () => 0,
  async startUpdate() {
    await Linking.openURL(
      OS === 'android' ? `market://details?id=${device.packageId}` : buildSettings.websiteUrl,
    );
    return false;
  },
  completeUpdate: () => undefined,
};

export const storeUpdates: StoreUpdates = NativeModules.AppUpdate ?? withoutModule;

import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync, warmUpAsync } from 'expo-web-browser';
import { OS } from '../os';
import type { InAppBrowser } from './types';

export const inAppBrowser: InAppBrowser = {
  async isAvailable() {
    if (OS === 'ios') return true;
    return (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0;
  },
  async warmUp() {
    if (OS === 'android') await warmUpAsync();
  },
  open: (url, { toolbarColor, showInRecents }) =>
    openBrowserAsync(url, { toolbarColor, showInRecents, dismissButtonStyle: 'close' }),
};

/*
 * Opens pages in the phone's in-app browser and ends `open` once the user is back. A result other
 * than 'opened' is passed on as it is; after 'opened', the app's state changes tell the end.
 */
import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync, warmUpAsync } from 'expo-web-browser';
import { appState } from '../appState';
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
  async open(url, { toolbarColor, showInRecents }) {
    // Android answers as soon as the page opens. Its end shows only by the app's return.
    let unsubscribe = () => {};
    // Listening begins before the page opens, so that no early departure is missed.
    const returned = new Promise<void>((resolve) => {
      let hasLeft = false;
      unsubscribe = appState.subscribe((status) => {
        // An 'active' that comes before the app has left doesn't count as a return.
        if (status !== 'active') hasLeft = true;
        else if (hasLeft) resolve();
      });
    });
    try {
      const result = await openBrowserAsync(url, {
        toolbarColor,
        showInRecents,
        dismissButtonStyle: 'close',
      });
      if (result.type !== 'opened') return result;
      await returned;
      return { type: 'cancel' };
    } finally {
      unsubscribe();
    }
  },
};

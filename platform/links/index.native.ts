import { Linking } from 'react-native';
import { oncePerLaunch } from '../appRegistry/oncePerLaunch';
import { createChannel } from '../control/createChannel';
import { ANSWER_LINK } from '../webSignIn/types';
import { isOwnLink } from './isOwnLink';
import type { Links } from './types';

const isForApp = (url: string | null) => !url?.startsWith(ANSWER_LINK);

const getInitialUrl = oncePerLaunch(async () => {
  const url = await Linking.getInitialURL();
  return isForApp(url) ? url : null;
});

/**
 * Leads from one place of the app to another. By way of the system, Android would put the app in the background for a
 * moment, and an iPhone would open web links of the app's own hosts in the browser.
 */
const inner = createChannel<string>();

export const links: Links = {
  canOpen: (url) => Linking.canOpenURL(url),
  async open(url) {
    if (isOwnLink(url)) inner.send(url);
    else await Linking.openURL(url);
  },
  getInitialURL: getInitialUrl,
  subscribe(listener) {
    const receive = (url: string) => isForApp(url) && listener(url);
    const subscription = Linking.addEventListener('url', ({ url }) => receive(url));
    const stop = inner.subscribe(receive);
    return () => {
      subscription.remove();
      stop();
    };
  },
};

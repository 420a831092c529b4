import { Linking } from 'react-native';
import { createChannel } from '../control/createChannel';
import { ANSWER_LINK } from '../webSignIn/types';
import { isOwnLink } from './isOwnLink';
import type { Links } from './types';

let initialUrl: Promise<string | null> | undefined;

const isForApp = (url: string | null) => !url?.startsWith(ANSWER_LINK);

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
  getInitialURL: () => (initialUrl ??= Linking.getInitialURL().then((url) => (isForApp(url) ? url : null))),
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

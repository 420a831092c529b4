import { Linking } from 'react-native';
import { ANSWER_LINK } from '../webSignIn/types';
import type { Links } from './types';

let initialUrl: Promise<string | null> | undefined;

const isForApp = (url: string | null) => !url?.startsWith(ANSWER_LINK);

export const links: Links = {
  canOpen: (url) => Linking.canOpenURL(url),
  open: async (url) => void (await Linking.openURL(url)),
  getInitialURL: () => (initialUrl ??= Linking.getInitialURL().then((url) => (isForApp(url) ? url : null))),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => isForApp(url) && listener(url));
    return () => subscription.remove();
  },
};

import { Linking } from 'react-native';
import type { Links } from './types';

let initialUrl: Promise<string | null> | undefined;

export const links: Links = {
  canOpen: (url) => Linking.canOpenURL(url),
  open: async (url) => void (await Linking.openURL(url)),
  getInitialURL: () => (initialUrl ??= Linking.getInitialURL()),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};

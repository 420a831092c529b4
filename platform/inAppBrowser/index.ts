import { links } from '../links';
import type { InAppBrowser } from './types';

// The app is in a browser already: a page opens beside it.
export const inAppBrowser: InAppBrowser = {
  isAvailable: async () => false,
  warmUp: async () => undefined,
  open: (url) => links.open(url),
};

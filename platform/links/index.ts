import { getWorld, offerControl } from '../control';
import { createChannel } from '../control/createChannel';
import type { Links } from './types';

const incoming = createChannel<string>();
const initialUrl = getWorld().initialLink ?? null;

const isOwn = (url: string) => url.startsWith('roziv:');
const opensInBrowser = (url: string) => /^(https?|mailto|tel):/i.test(url);

offerControl({ openLink: incoming.send });

export const links: Links = {
  canOpen: async (url) => isOwn(url) || opensInBrowser(url),
  async open(url) {
    if (isOwn(url)) return incoming.send(url);
    if (!opensInBrowser(url)) throw new Error('No app can open this link');
    window.open(url, '_blank', 'noopener,noreferrer');
  },
  getInitialURL: async () => initialUrl,
  subscribe: incoming.subscribe,
};

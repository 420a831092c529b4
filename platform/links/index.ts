import { getWorld, offerControl } from '../control';
import type { Links } from './types';

const listeners = new Set<(url: string) => void>();
const initialUrl = getWorld().initialLink ?? null;

const isOwn = (url: string) => url.startsWith('roziv:');
const opensInBrowser = (url: string) => /^(https?|mailto|tel):/i.test(url);

function deliver(url: string): void {
  listeners.forEach((listener) => listener(url));
}

offerControl({ openLink: deliver });

export const links: Links = {
  canOpen: async (url) => isOwn(url) || opensInBrowser(url),
  async open(url) {
    if (isOwn(url)) return deliver(url);
    if (!opensInBrowser(url)) throw new Error('No app can open this link');
    window.open(url, '_blank', 'noopener,noreferrer');
  },
  getInitialURL: async () => initialUrl,
  subscribe(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

import { buildSettings } from '../buildSettings';
import { getWorld, offerControl } from '../control';
import { createChannel } from '../control/createChannel';
import { withStandIn } from '../webView/standIn';
import { isOwnLink } from './isOwnLink';
import type { Links } from './types';

const incoming = createChannel<string>();
const initialUrl = getWorld().initialLink ?? null;

const opensInBrowser = (url: string) => /^(https?|mailto|tel):/i.test(url);
const opensCompanionApp = (url: string) => buildSettings.hasCompanionApp && url.startsWith('vaz:');

/** The sandbox plays the companion app, which may answer with a link back. */
async function openCompanionApp(url: string): Promise<void> {
  const response = await fetch(`${buildSettings.apiHost}/companion/${url.replace(/^vaz:\/*/, '')}`);
  const { link } = await response.json();
  if (link) setTimeout(() => incoming.send(link));
}

offerControl({ openLink: incoming.send });

export const links: Links = {
  canOpen: async (url) => isOwnLink(url) || opensInBrowser(url) || opensCompanionApp(url),
  async open(url) {
    if (isOwnLink(url)) return incoming.send(url);
    if (opensCompanionApp(url)) return openCompanionApp(url);
    if (!opensInBrowser(url)) throw new Error('No app can open this link');
    window.open(withStandIn(url), '_blank', 'noopener,noreferrer');
  },
  getInitialURL: async () => initialUrl,
  subscribe: incoming.subscribe,
};

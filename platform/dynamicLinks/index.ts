import { getWorld, offerControl } from '../control';
import { createChannel } from '../control/createChannel';
import type { Links } from '../links/types';

const incoming = createChannel<string>();

offerControl({ openDynamicLink: incoming.send });

/** Stands in for the vendor's service for links that outlast an installation: only tests feed links in. */
export const dynamicLinks: Pick<Links, 'getInitialURL' | 'subscribe'> = {
  getInitialURL: async () => getWorld().initialDynamicLink ?? null,
  subscribe: incoming.subscribe,
};

import { buildSettings } from '../buildSettings';

const ownHosts = Object.values(buildSettings.linkHosts);

/** Whether a link leads into the app itself. So do the web links of its own hosts. */
export const isOwnLink = (url: string): boolean =>
  url.startsWith('roziv:') || ownHosts.includes(/^https:\/\/([^/?#]+)/.exec(url)?.[1] ?? '');

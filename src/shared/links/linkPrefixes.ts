import { buildSettings } from 'platform/buildSettings';

const { app, wallet, dynamic } = buildSettings.linkHosts;

/** What the links begin with that lead into the app. */
export const linkPrefixes = ['roziv://', ...[app, wallet, dynamic].map((host) => `https://${host}`)];

import linkHosts from './linkHosts.json';
import type { BuildSettings } from './types';

// Valid keys whose private halves were never kept: a build that names no key of its own trusts nobody.
const nobodysKey = '6wX36oqnu1HWJ63LnvXy88vf3tioUGyvSuKeecroY1Gp';
const nobodysNearKey = 'ed25519:2cst6fCMAP1QF3S2DrMM9RD9cFScP2yQsA7WvR6zNRyq';

function defaultsFor(server: string): BuildSettings {
  const mpc = { url: `${server}/mpc`, publicKey: nobodysNearKey, salt: '0' };
  return {
    apiHost: server,
    stagingApiHost: server,
    isE2E: false,
    isInternal: false,
    hasDevMenu: false,
    attributionToken: '',
    engagementAppId: '',
    adsAppKeys: { android: '', ios: '' },
    identityUrl: `${server}/identity`,
    socialSignIn: {
      googleClientId: '',
      appleServiceId: 'com.ravovozod.roziv.web',
      redirectUrl: 'https://roziv.example/auth/callback',
    },
    companionApp: {
      packageId: 'com.ravovozod.app',
      appStoreId: 0,
      appStoreSlug: 'ravovozod',
      appStoreProviderId: '0',
    },
    hasCompanionApp: false,
    hasAds: false,
    otaHost: server.replace(/^https?:\/\//, ''),
    otaStagingKey: '',
    otaPublicKey: nobodysKey,
    legacyKeychainService: 'com.ravovozod.roziv.secure',
    linkHosts,
    supportEmail: 'support@roziv.example',
    websiteUrl: 'https://roziv.example',
    wertOrigins: { mainnet: 'https://widget.cards.example', testnet: 'https://test.cards.example' },
    chainKeyReturnAccounts: { mainnet: '', testnet: '' },
    nearNodes: { mainnet: `${server}/near/mainnet`, testnet: `${server}/near/testnet` },
    mpc: { mainnet: mpc, testnet: mpc },
    journalUrl: '',
  };
}

/** Takes over only settings that the app knows, and only in their own type. */
function overlay<T extends object>(defaults: T, given: unknown): T {
  if (typeof given !== 'object' || given === null) return defaults;
  const entries = Object.entries(defaults).map(([name, fallback]) => {
    const value = (given as Record<string, unknown>)[name];
    if (typeof fallback === 'object') return [name, overlay(fallback, value)];
    return [name, typeof value === typeof fallback ? value : fallback];
  });
  return Object.fromEntries(entries) as T;
}

/** The settings given by the build over the defaults for a server that answers everything. */
export const withDefaults = (server: string, given: unknown): BuildSettings =>
  overlay(defaultsFor(server), given);

import { buildSettings } from 'platform/buildSettings';
import { createSecureStore } from './createSecureStore';
import { createLegacySecureStore } from './legacySecureStore';

export const SecureStoreKeys = {
  privateKey: 'private_key',
  seedPhrase: 'seed_phrase',
  orderlyAccessKey: 'orderly_access_key',
  orderlyTradingKey: 'orderly_trading_key',
} as const;

export const LegacySecureStoreKeys = { secure: buildSettings.legacyKeychainService } as const;

/** The private key of the user's account. */
export const privateKeyStore = createSecureStore(SecureStoreKeys.privateKey);
/** The user's twelve words. */
export const seedPhraseStore = createSecureStore(SecureStoreKeys.seedPhrase);
/** Signs requests to the trading proxy. */
export const orderlyAccessKeyStore = createSecureStore(SecureStoreKeys.orderlyAccessKey);
/** Signs trades. */
export const orderlyTradingKeyStore = createSecureStore(SecureStoreKeys.orderlyTradingKey);
export const legacySecureKeyStore = createLegacySecureStore(LegacySecureStoreKeys.secure);

import { buildSettings } from 'platform/buildSettings';
import { createSecureStore } from './createSecureStore';
import { createLegacySecureStore } from './legacySecureStore';

export const SecureStoreKeys = {
  privateKey: 'private_key',
  seedPhrase: 'seed_phrase',
  keptKeys: 'kept_keys',
  orderlyAccessKey: 'orderly_access_key',
  orderlyTradingKey: 'orderly_trading_key',
} as const;

export const LegacySecureStoreKeys = { secure: buildSettings.legacyKeychainService } as const;

/** The private key of the user's account. */
export const privateKeyStore = createSecureStore(SecureStoreKeys.privateKey);
/** The user's twelve words. */
export const seedPhraseStore = createSecureStore(SecureStoreKeys.seedPhrase);
/** New phrases and keys, from before they are sent to the chain until one of them is the device's own. */
export const keptKeysStore = createSecureStore(SecureStoreKeys.keptKeys);
/** Signs requests to the trading proxy. */
export const orderlyAccessKeyStore = createSecureStore(SecureStoreKeys.orderlyAccessKey);
/** Signs trades. */
export const orderlyTradingKeyStore = createSecureStore(SecureStoreKeys.orderlyTradingKey);
export const legacySecureKeyStore = createLegacySecureStore(LegacySecureStoreKeys.secure);

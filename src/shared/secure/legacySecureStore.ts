import { keychain } from 'platform/keychain';
import { MMKVSyncStorage } from 'src/shared/store/persistence';
import { memoizedEntry, type SecureEntry } from './createSecureStore';

const STORAGE_TYPE_KEY = 'roziv/keychain_storage';

/** The record in which older builds kept all secrets together. */
export interface LegacySecrets {
  privateKey?: string;
  seedPhrase?: string;
  orderlyAccessKey?: string;
  orderlyTradingKey?: string;
  orderlyTradingPublicKey?: string;
  /** How the secret phrase was last changed. */
  source?: string;
}

export const LegacyKeychainStorage = {
  getItem: (service: string) => keychain.getPassword(service),
  setItem: (service: string, text: string) =>
    keychain.setPassword(service, 'data', text, MMKVSyncStorage.getItem(STORAGE_TYPE_KEY) ?? undefined),
  removeItem: (service: string) => keychain.reset(service),
};

export const createLegacySecureStore = (
  service: string,
): SecureEntry<LegacySecrets, LegacySecrets | string> =>
  memoizedEntry<LegacySecrets, LegacySecrets | string>({
    async read() {
      const text = await LegacyKeychainStorage.getItem(service);
      return text ? decodeMembers(parse(text)) : null;
    },
    async write(value) {
      await LegacyKeychainStorage.setItem(service, typeof value === 'string' ? value : JSON.stringify(value));
      return value as LegacySecrets;
    },
    remove: () => LegacyKeychainStorage.removeItem(service),
  });

/** Fails without the text, which is a secret and would end up in the message. */
function parse(text: string): Record<string, unknown> {
  try {
    return JSON.parse(text);
  } catch {
    throw new Error('The legacy secure record is not valid JSON');
  }
}

/** Members may be JSON texts themselves: they are decoded one level. */
const decodeMembers = (record: Record<string, unknown>): LegacySecrets =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => {
      try {
        return [name, JSON.parse(value as string)];
      } catch {
        return [name, value];
      }
    }),
  );

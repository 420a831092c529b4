import { gcm } from '@noble/ciphers/aes.js';
import { base64 } from '@scure/base';
import type { KeyValueStore } from './types';

const PREFIX = 'roziv-sealed/';
const NONCE_LENGTH = 12;

const toBytes = (text: string) => new TextEncoder().encode(text);

/** A record as it lay in the storage, and what it said. */
interface Seen {
  record: string;
  text?: string;
}

const getNames = (storage: Storage) =>
  Object.keys(storage)
    .filter((name) => name.startsWith(PREFIX))
    .map((name) => name.slice(PREFIX.length));

/** Opens all records with the browser's own cipher, which is far quicker. One that it leaves out is opened when read. */
export async function readAhead(storage: Storage, key: Uint8Array): Promise<Map<string, Seen>> {
  const seen = new Map<string, Seen>();
  const importing = crypto.subtle.importKey('raw', new Uint8Array(key), 'AES-GCM', false, ['decrypt']);
  const read = async (name: string) => {
    const record = storage.getItem(PREFIX + name) ?? '';
    const sealed = new Uint8Array(base64.decode(record));
    const how = { name: 'AES-GCM', iv: sealed.subarray(0, NONCE_LENGTH), additionalData: toBytes(name) };
    const content = await crypto.subtle.decrypt(how, await importing, sealed.subarray(NONCE_LENGTH));
    seen.set(name, { record, text: new TextDecoder().decode(content) });
  };
  await Promise.allSettled([importing, ...getNames(storage).map(read)]);
  return seen;
}

/**
 * Keeps encrypted records in the browser's storage. The cipher works in step with the caller, unlike the browser's
 * own, so writes land in order and one right before a reload is kept.
 */
export function createEncryptedStore(
  storage: Storage,
  key: Uint8Array,
  lastSeen = new Map<string, Seen>(),
): KeyValueStore {
  // The name is sealed in as well: a record moved to another name can't be opened.
  const cipher = (name: string, nonce: Uint8Array) => gcm(key, nonce, toBytes(name));

  function seal(name: string, text: string): string {
    const nonce = crypto.getRandomValues(new Uint8Array(NONCE_LENGTH));
    const content = cipher(name, nonce).encrypt(toBytes(text));
    const sealed = new Uint8Array(NONCE_LENGTH + content.length);
    sealed.set(nonce);
    sealed.set(content, NONCE_LENGTH);
    return base64.encode(sealed);
  }

  function open(name: string, record: string): string | undefined {
    try {
      const sealed = base64.decode(record);
      const content = cipher(name, sealed.subarray(0, NONCE_LENGTH)).decrypt(sealed.subarray(NONCE_LENGTH));
      return new TextDecoder().decode(content);
    } catch {
      // Written with a key that is gone: as good as missing.
      return undefined;
    }
  }

  function getString(name: string): string | undefined {
    const record = storage.getItem(PREFIX + name);
    if (record === null) return undefined;
    const seen = lastSeen.get(name);
    const text = seen?.record === record ? seen.text : open(name, record);
    lastSeen.set(name, { record, text });
    return text;
  }

  function set(name: string, value: string | number): void {
    const text = String(value);
    const seen = lastSeen.get(name);
    // At every start each slice writes back what it has just read.
    if (seen?.text === text && seen.record === storage.getItem(PREFIX + name)) return;
    lastSeen.delete(name);
    storage.setItem(PREFIX + name, seal(name, text));
  }

  return {
    getString,
    getNumber(name) {
      const value = Number(getString(name) ?? NaN);
      return Number.isNaN(value) ? undefined : value;
    },
    set,
    remove(name) {
      lastSeen.delete(name);
      storage.removeItem(PREFIX + name);
    },
    getAllKeys: () => getNames(storage),
  };
}

const PLAIN_PREFIX = 'mmkv.default\\';

/** Moves the readable records of older builds into the encrypted store. */
export function adoptPlainRecords(storage: Storage, store: KeyValueStore): void {
  const plainNames = Object.keys(storage).filter((name) => name.startsWith(PLAIN_PREFIX));
  for (const plainName of plainNames) {
    const name = plainName.slice(PLAIN_PREFIX.length);
    // One that an earlier start has left behind may have a newer record by now.
    if (store.getString(name) === undefined) store.set(name, storage.getItem(plainName)!);
    storage.removeItem(plainName);
  }
}

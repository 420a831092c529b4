import { base64 } from '@scure/base';
import { random } from '../random';
import { secureStore } from '../secureStore';
import { canKeepSecrets } from '../secureStore/browserVault';
import { adoptPlainRecords, createEncryptedStore, readAhead } from './createEncryptedStore';
import type { KeyValueStore, OpenKeyValueStore } from './types';

const KEY_NAME = 'key_value_store_key';
const options = { accessible: 'afterFirstUnlockThisDeviceOnly' } as const;

// A page that can't keep a key keeps no records either: they last as long as the page.
let store: KeyValueStore | undefined = canKeepSecrets ? undefined : createMemoryStore();

function createMemoryStore(): KeyValueStore {
  const records = new Map<string, string | number>();
  const getString = (key: string) => records.get(key)?.toString();
  return {
    getString,
    getNumber: (key) => (records.has(key) ? Number(records.get(key)) : undefined),
    set: (key, value) => void records.set(key, value),
    remove: (key) => void records.delete(key),
    getAllKeys: () => [...records.keys()],
  };
}

async function getOrCreateKey(): Promise<Uint8Array> {
  const kept = await secureStore.getItem(KEY_NAME, options);
  if (kept !== null) return base64.decode(kept);
  const key = random.bytes(32);
  await secureStore.setItem(KEY_NAME, base64.encode(key), options);
  return key;
}

let opening: Promise<void> | undefined;

async function open(): Promise<void> {
  const key = await getOrCreateKey();
  const encrypted = createEncryptedStore(localStorage, key, await readAhead(localStorage, key));
  adoptPlainRecords(localStorage, encrypted);
  store = encrypted;
}

export const openKeyValueStore: OpenKeyValueStore = (whenOpen) => {
  if (store) whenOpen();
  else void (opening ??= open()).then(whenOpen);
};

function opened(): KeyValueStore {
  if (!store) throw new Error('The key-value store is not open yet');
  return store;
}

export const keyValueStore: KeyValueStore = {
  getString: (key) => opened().getString(key),
  getNumber: (key) => opened().getNumber(key),
  set: (key, value) => opened().set(key, value),
  remove: (key) => opened().remove(key),
  getAllKeys: () => opened().getAllKeys(),
};

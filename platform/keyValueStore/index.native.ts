import { base64urlnopad } from '@scure/base';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { createMMKV, existsMMKV, type MMKV } from 'react-native-mmkv';
import { random } from '../random';
import { ensureWritten, secureStore } from '../secureStore/index.native';
import type { KeyValueStore, OpenKeyValueStore } from './types';

const KEY_NAME = 'key_value_store_key';
const PLAIN_ID = 'mmkv.default';
const ID_LENGTH = 8;

// Readable behind a lock screen too: a start in the background must find the key, not make a new one.
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** A file name and the 32 characters of the key that opens the file. */
function getOrCreateSecret(): string {
  const kept = getItem(KEY_NAME, options);
  if (kept !== null) return kept;
  // 30 bytes are 40 characters.
  const secret = base64urlnopad.encode(random.bytes(30));
  setItem(KEY_NAME, secret, options);
  return secret;
}

/** A damaged spot costs the records that lie there. By default it would cost all of them. */
const recoveryStrategy = 'recover-on-error';

const PAUSE = 30_000;

/** Without this key the next start can read no record. One that the disk has refused is written until it holds. */
async function holdSecret(secret: string, attempt: () => Promise<void> = ensureWritten): Promise<void> {
  try {
    await attempt();
  } catch {
    const write = () =>
      secureStore.setItem(KEY_NAME, secret, { accessible: 'afterFirstUnlockThisDeviceOnly' });
    setTimeout(() => void holdSecret(secret, write), PAUSE);
  }
}

function openEncrypted(): MMKV {
  const secret = getOrCreateSecret();
  void holdSecret(secret);
  // Backups restore the file but not the key. As each key names its own file, a new one never meets old records.
  return createMMKV({
    id: `roziv.${secret.slice(0, ID_LENGTH)}`,
    encryptionKey: secret.slice(ID_LENGTH),
    encryptionType: 'AES-256',
    recoveryStrategy,
  });
}

/**
 * Moves the readable records of older builds into the encrypted store, and gives the store to work with. A device without
 * room for all of them goes on with the readable ones: with a part, the app would start signed out and write that down.
 */
function adoptPlainRecords(encrypted: MMKV): MMKV {
  if (!existsMMKV(PLAIN_ID)) return encrypted;
  const plain = createMMKV({ id: PLAIN_ID, recoveryStrategy });
  const isHeld = (key: string) => encrypted.contains(key);
  const removeHeld = () => {
    const keys = plain.getAllKeys();
    // Only clearing wipes the file: a removed record stays readable in it until it is trimmed.
    if (keys.every(isHeld)) return plain.clearAll();
    for (const key of keys.filter(isHeld)) plain.remove(key);
    plain.trim();
  };
  if (plain.length === 0) return encrypted;
  const isFirst = encrypted.length === 0;
  attempt(removeHeld);
  // The import overwrites, and what an earlier start has left behind may have a newer record by now.
  if (plain.length === 0 || plain.getAllKeys().some(isHeld)) return encrypted;
  attempt(() => encrypted.importAllFrom(plain));
  if (isFirst && !plain.getAllKeys().every(isHeld)) {
    encrypted.clearAll();
    return plain;
  }
  attempt(removeHeld);
  return encrypted;
}

function attempt(step: () => void): void {
  try {
    step();
  } catch {
    // A full device refuses it, for instance. What is left waits for the next start.
  }
}

let store: MMKV | undefined;

export const openKeyValueStore: OpenKeyValueStore = (whenOpen) => {
  store ??= adoptPlainRecords(openEncrypted());
  whenOpen();
};

function opened(): MMKV {
  if (!store) throw new Error('The key-value store is not open yet');
  return store;
}

export const keyValueStore: KeyValueStore = {
  getString: (key) => opened().getString(key),
  getNumber: (key) => opened().getNumber(key),
  set: (key, value) => opened().set(key, value),
  remove: (key) => void opened().remove(key),
  getAllKeys: () => opened().getAllKeys(),
};

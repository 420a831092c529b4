import { androidStore as mockPhone } from '../secureStore/androidForTests';
import type { KeyValueStore, OpenKeyValueStore } from './types';

interface FakeFile {
  encryptionKey?: string;
  records: Map<string, unknown>;
}

/** Records that the device has no room for. */
const mockRefused = new Set<string>();
const mockFiles = new Map<string, FakeFile>();

jest.mock('expo-secure-store', () => mockPhone);

const loseKey = () => void mockPhone.deleteItemAsync('key_value_store_key');

jest.mock('react-native-mmkv', () => ({
  existsMMKV: (id: string) => mockFiles.has(id),
  createMMKV({ id, encryptionKey }: { id: string; encryptionKey?: string }) {
    const file = mockFiles.get(id) ?? { encryptionKey, records: new Map() };
    if (file.encryptionKey !== encryptionKey) throw new Error('Opened with a wrong key');
    mockFiles.set(id, file);
    return {
      records: file.records,
      getString: (key: string) => file.records.get(key),
      set: (key: string, value: unknown) => file.records.set(key, value),
      get length() {
        return file.records.size;
      },
      importAllFrom: (other: FakeFile) =>
        other.records.forEach((value, key) => mockRefused.has(key) || file.records.set(key, value)),
      contains: (key: string) => file.records.has(key),
      getAllKeys: () => [...file.records.keys()],
      remove: (key: string) => file.records.delete(key),
      trim: () => undefined,
      clearAll: () => file.records.clear(),
    };
  },
}));

function start(): KeyValueStore {
  jest.resetModules();
  const phone: { keyValueStore: KeyValueStore; openKeyValueStore: OpenKeyValueStore } =
    jest.requireActual('./index.native');
  const whenOpen = jest.fn();
  phone.openKeyValueStore(whenOpen);
  expect(whenOpen).toHaveBeenCalledTimes(1);
  return phone.keyValueStore;
}

test('a phone encrypts its records, takes over readable ones, and starts afresh when a backup lacks the key', () => {
  mockFiles.set('mmkv.default', { records: new Map([['session', 'old']]) });
  expect(start().getString('session')).toBe('old');
  expect(mockFiles.get('mmkv.default')!.records.size).toBe(0);
  const encrypted = [...mockFiles.values()].filter((file) => file.encryptionKey);
  expect(encrypted.map((file) => file.encryptionKey!.length)).toEqual([32]);

  start().set('session', 'new');
  expect(start().getString('session')).toBe('new');

  loseKey();
  expect(start().getString('session')).toBeUndefined();
});

const keepReadable = (...names: string[]) => {
  const records = new Map<string, unknown>(names.map((name) => [name, 'old']));
  mockFiles.set('mmkv.default', { records });
  return records;
};

test('a device that has no room for all readable records goes on with them, and loses no session', () => {
  loseKey();
  const records = keepReadable('account', 'session');
  mockRefused.add('session');
  const full = start();
  expect(full.getString('session')).toBe('old');
  full.set('account', 'new');

  mockRefused.clear();
  expect(['account', 'session'].map(start().getString)).toEqual(['new', 'old']);
  expect(records.size).toBe(0);
});

test('a readable record stays until it has been copied, and never replaces a newer one', () => {
  loseKey();
  start().set('theme', 'new');
  const records = keepReadable('account', 'settings', 'balances');
  mockRefused.add('settings').add('balances');
  start().set('balances', 'new');
  expect([...records.keys()]).toEqual(['settings', 'balances']);

  mockRefused.clear();
  const store = start();
  expect(['account', 'settings', 'balances'].map(store.getString)).toEqual(['old', 'old', 'new']);
  expect(records.size).toBe(0);
});

test('a key that a full disk has refused is written until it holds', async () => {
  jest.useFakeTimers();
  loseKey();
  mockPhone.isFull = true;
  start().set('session', 'kept');
  await jest.advanceTimersByTimeAsync(60_000);
  mockPhone.isFull = false;
  await jest.advanceTimersByTimeAsync(60_000);
  mockPhone.restart();
  expect(start().getString('session')).toBe('kept');
  jest.useRealTimers();
});

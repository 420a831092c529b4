/*
 * Keeps sealed items and one master key in IndexedDB, in two stores of one database. The
 * connection is opened at the first use and then shared, while each operation has a transaction of
 * its own. A read resolves with its request's result, a change only once its transaction is
 * complete.
 */
import type { SealedItem, Vault } from './createSecureStore';

const DATABASE = 'roziv-secure-store';
const KEYS = 'keys';
const ITEMS = 'items';
const MASTER = 'master';

/** Whether this page can keep anything safely; a page without TLS from another machine can't, nor can a unit test. */
export const canKeepSecrets = typeof indexedDB !== 'undefined' && Boolean(globalThis.crypto?.subtle);

const settled = <Result>(request: IDBRequest<Result>): Promise<Result> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/**
 * A request that succeeded can still be undone when its transaction aborts, so changes wait for
 * the transaction itself.
 */
const committed = (transaction: IDBTransaction): Promise<void> =>
  new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
  });

function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open(DATABASE, 1);
  // Runs only where the database is not yet at version 1: a further store needs a higher version
  // in `open`.
  request.onupgradeneeded = () => {
    request.result.createObjectStore(KEYS);
    request.result.createObjectStore(ITEMS);
  };
  return settled(request);
}

/**
 * With `false` the key can't be exported, yet IndexedDB can store it as an object.
 */
const createKey = () =>
  crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);

export function createBrowserVault(): Vault {
  let database: Promise<IDBDatabase> | undefined;
  const open = async (store: string, mode: IDBTransactionMode) =>
    (await (database ??= openDatabase())).transaction(store, mode);
  const change = async (store: string, act: (store: IDBObjectStore) => void) => {
    const transaction = await open(store, 'readwrite');
    const isDone = committed(transaction);
    act(transaction.objectStore(store));
    await isDone;
  };

  return {
    async getKey() {
      const read = async (): Promise<CryptoKey | undefined> =>
        settled((await open(KEYS, 'readonly')).objectStore(KEYS).get(MASTER));
      const kept = await read();
      if (kept) return kept;
      // Made before the transaction opens, since one with no request pending commits by itself
      // while a key is awaited.
      const fresh = await createKey();
      // Another tab may have been faster: its key stays.
      await change(KEYS, (store) => {
        // Count and add share one writing transaction, and those on the same store run one after
        // another: a second tab counts 1 and adds nothing.
        store.count(MASTER).onsuccess = ({ target }) => {
          if ((target as IDBRequest<number>).result === 0) store.add(fresh, MASTER);
        };
      });
      // What was kept may be the other tab's key, so it is read again and `fresh` may be dropped.
      return (await read()) ?? fresh;
    },
    read: async (name): Promise<SealedItem | undefined> =>
      settled((await open(ITEMS, 'readonly')).objectStore(ITEMS).get(name)),
    write: (name, item) => change(ITEMS, (store) => store.put(item, name)),
    remove: (name) => change(ITEMS, (store) => store.delete(name)),
  };
}

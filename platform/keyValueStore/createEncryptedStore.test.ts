/*
 * Exercises the encrypted store on the test environment's `localStorage`. A further store over the
 * same storage and key plays a restart or another page, and one with another key plays a lost key.
 * The tests follow records through sealing, reading ahead and the move from older builds.
 */
import { webcrypto } from 'node:crypto';
import { adoptPlainRecords, createEncryptedStore, readAhead } from './createEncryptedStore';

/**
 * The sealed record written out below opens only with these bytes.
 */
const key = new Uint8Array(32).fill(7);

beforeEach(() => localStorage.clear());

test('keeps records across restarts with nothing readable in the storage', () => {
  const store = createEncryptedStore(localStorage, key);
  store.set('session', 'first');
  store.set('session', '{"authentication_token":"t0ken"}');
  store.set('roziv/first_app_open', 1700000000);
  store.set('gone', 'x');
  store.remove('gone');

  const afterRestart = createEncryptedStore(localStorage, key);
  expect(afterRestart.getString('session')).toBe('{"authentication_token":"t0ken"}');
  expect(afterRestart.getNumber('roziv/first_app_open')).toBe(1700000000);
  // A text that is no number gives undefined, not NaN.
  expect(afterRestart.getNumber('session')).toBeUndefined();
  expect(afterRestart.getAllKeys().sort()).toEqual(['roziv/first_app_open', 'session']);
  expect(JSON.stringify(localStorage)).not.toMatch(/t0ken|1700000000/);
});

test('opens what earlier builds have sealed', () => {
  // Holds the format in place: nonce, then content, in base64, with the name sealed in. If this
  // fails after a change, records already on users' devices can't be opened either.
  localStorage.setItem('roziv-sealed/session', 'YzsncZMVi9qTlt83N9PGIxOickYJwNJVbe+DjZjxhzWnOuE=');
  expect(createEncryptedStore(localStorage, key).getString('session')).toBe('früher');
});

test('a text that was just read is sealed again only if another page has written meanwhile', () => {
  const store = createEncryptedStore(localStorage, key);
  store.set('session', 'mine');
  const sealed = JSON.stringify(localStorage);
  store.set('session', store.getString('session')!);
  // Each sealing draws a new nonce, so an unchanged storage proves that nothing was written.
  expect(JSON.stringify(localStorage)).toBe(sealed);

  createEncryptedStore(localStorage, key).set('session', 'theirs');
  // The store remembers 'mine', but the record in the storage is no longer the one it saw, so it
  // must write.
  store.set('session', 'mine');
  expect(store.getString('session')).toBe('mine');
});

test('what was read ahead gives way to a later write of another page, and a broken record spoils no other', async () => {
  Object.defineProperty(globalThis.crypto, 'subtle', { value: webcrypto.subtle, configurable: true });
  const other = createEncryptedStore(localStorage, key);
  other.set('session', 'früher');
  other.set('settings', 'first');
  // This isn't base64, so its own read fails while the others settle.
  localStorage.setItem('roziv-sealed/broken', '?');
  const seen = await readAhead(localStorage, key);
  expect(seen.get('session')?.text).toBe('früher');

  // The new record differs from the one in `seen`, so the store opens it afresh instead of giving
  // 'first'.
  other.set('settings', 'second');
  const store = createEncryptedStore(localStorage, key, seen);
  expect(['session', 'settings', 'broken'].map(store.getString)).toEqual(['früher', 'second', undefined]);
});

test('records of a lost key count as missing and can be written anew', () => {
  createEncryptedStore(localStorage, key).set('session', 'old');
  // With another key the cipher's authentication check fails, and the store turns that into
  // undefined.
  const store = createEncryptedStore(localStorage, new Uint8Array(32).fill(8));
  expect(store.getString('session')).toBeUndefined();
  store.set('session', 'new');
  expect(store.getString('session')).toBe('new');
});

test('takes over the readable records of older builds once', () => {
  localStorage.setItem('mmkv.default\\session', 't0ken');
  localStorage.setItem('of another program', 'stays');
  const store = createEncryptedStore(localStorage, key);
  adoptPlainRecords(localStorage, store);
  expect(store.getString('session')).toBe('t0ken');
  expect(JSON.stringify(localStorage)).not.toContain('t0ken');
  expect(localStorage.getItem('of another program')).toBe('stays');

  store.set('session', 'newer');
  // The first run removed the plain record, so this one finds nothing that could overwrite
  // 'newer'.
  adoptPlainRecords(localStorage, store);
  expect(store.getString('session')).toBe('newer');
});

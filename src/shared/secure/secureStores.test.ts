/*
 * Checks how the secure stores share, retry and decode their reads, with spies or a written record
 * in place of a real phone. The stores keep what they have read in memory, so a test that wants to
 * see a real read creates a second store for the same item.
 */
import { keychain } from 'platform/keychain';
import { secureStore } from 'platform/secureStore';
import { createSecureStore } from './createSecureStore';
import { createLegacySecureStore } from './legacySecureStore';

let mockBundle = '';
jest.mock('src/shared/codepush/codepushInfo', () => ({
  CodepushInfo: {
    // A getter, so that a test can switch the bundle on after the modules have been loaded.
    get codeBundleId() {
      return mockBundle;
    },
  },
}));

afterEach(() => jest.restoreAllMocks());

it('reads a secret once for all who ask, and again after a failure', async () => {
  const read = jest.spyOn(secureStore, 'getItem').mockRejectedValueOnce(new Error('locked'));
  const store = createSecureStore('phrase');
  await expect(store.get()).rejects.toThrow('locked');
  read.mockResolvedValue('twelve words');
  expect(await Promise.all([store.get(), store.get()])).toEqual(['twelve words', 'twelve words']);
  await store.delete();
  expect(await store.get()).toBeNull();
  // One read failed and one was shared by both callers. The null after the deletion comes from
  // memory and costs no third read.
  expect(read).toHaveBeenCalledTimes(2);
});

it('waits for a silent store for half a minute at the most when an over-the-air bundle runs', async () => {
  jest.useFakeTimers();
  mockBundle = 'v7';
  const read = jest.spyOn(secureStore, 'getItem').mockReturnValue(new Promise(() => undefined));
  const start = Date.now();
  // The expectation is attached before the clock moves, so the rejection finds a handler when it
  // comes.
  const failure = expect(createSecureStore('phrase').get()).rejects.toThrow('timeout');
  await jest.runAllTimersAsync();
  await failure;
  // Three attempts of 10,000 ms each, with no pause between them, make 30,000 ms.
  expect([read.mock.calls.length, Date.now() - start]).toEqual([3, 30_000]);
  jest.useRealTimers();
  mockBundle = '';
});

it('decodes the record of older builds one level, and keeps an unreadable one out of the error', async () => {
  const store = createLegacySecureStore('old');
  await store.set({ privateKey: 'ed25519:a', orderlyTradingPublicKey: '"b"' });
  // The store that wrote the record returns it as it was given. Only a read from the keychain
  // decodes: '"b"' becomes 'b', while 'ed25519:a' is no JSON and stays as it is.
  expect(await store.get()).toEqual({ privateKey: 'ed25519:a', orderlyTradingPublicKey: '"b"' });
  const afterRestart = createLegacySecureStore('old');
  expect(await afterRestart.get()).toEqual({ privateKey: 'ed25519:a', orderlyTradingPublicKey: 'b' });

  await keychain.setPassword('broken', 'data', 'ed25519:secret');
  const error: Error = await createLegacySecureStore('broken')
    .get()
    .then(
      () => new Error('It was read'),
      (reason) => reason,
    );
  expect(error.message).toMatch(/not valid JSON/);
  expect(error.message).not.toContain('secret');
});

/*
 * Checks that the secrets of one old record are moved into entries of their own, without loss when
 * a run breaks off. `startPhone` replaces the secure store with a map whose reads or writes can be
 * made to fail by name, and the tests compare that map and the Redux state after `migrate`. A
 * separate group covers a trading key that ended up in the access key's entry.
 */
import { loadCore } from 'src/testing/loadCore';

/** The number one as a trading key: its public key is the curve's generator. */
const TRADING_KEY = '1';

async function startPhone() {
  // Entries that were read once are remembered.
  jest.resetModules();
  // These imports have to follow the reset. Static ones would give copies from the former module
  // registry, and spies on those would not reach the code under test.
  const { store } = await loadCore();
  const { secureStore } = await import('platform/secureStore');
  const { crashReporter } = await import('platform/crashReporter');
  const { KeyPair } = await import('src/shared/chain/keys');
  const stores = await import('src/shared/secure/secureStores');
  const { migrateSecureRecord } = await import('./migrateSecureRecord');

  const items = new Map<string, string>();
  // Looked up at the time of the call, so a test can let an entry fail in one run and work in the
  // next.
  const failing = { read: '', write: '' };
  jest.spyOn(secureStore, 'getItem').mockImplementation(async (name) => {
    if (name === failing.read) throw new Error('Locked');
    return items.get(name) ?? null;
  });
  jest.spyOn(secureStore, 'setItem').mockImplementation(async (name, value) => {
    // The message carries the secret on purpose: the test of a broken run checks that it does not
    // get into the crash report.
    if (name === failing.write) throw new Error(`Cannot keep ${value}`);
    items.set(name, value);
  });
  jest.spyOn(secureStore, 'deleteItem').mockImplementation(async (name) => void items.delete(name));

  // A real key pair, because the record holds no public access key and the one expected in the
  // state has to be derived from the private key.
  const accessKey = KeyPair.random();
  const record = {
    privateKey: 'old key',
    seedPhrase: 'old phrase',
    orderlyAccessKey: accessKey.privateKey,
    orderlyTradingKey: 'old trading key',
    orderlyTradingPublicKey: 'old public key',
    source: 'old source',
  };
  const legacyItem = `keychain/${stores.LegacySecureStoreKeys.secure}`;
  return {
    ...stores,
    store,
    items,
    failing,
    accessKey,
    report: jest.spyOn(crashReporter, 'notify'),
    keepRecord: () => items.set(legacyItem, JSON.stringify(record)),
    hasRecord: () => items.has(legacyItem),
    migrate: () => migrateSecureRecord(store),
  };
}

it('moves every secret into its own entry, and then deletes the record', async () => {
  const phone = await startPhone();
  phone.keepRecord();
  await phone.migrate();

  // Compares the whole map, so it also proves that the record is gone. The public keys and the
  // source are not secrets and go to the Redux store instead.
  expect(Object.fromEntries(phone.items)).toEqual({
    private_key: 'old key',
    seed_phrase: 'old phrase',
    orderly_access_key: phone.accessKey.privateKey,
    orderly_trading_key: 'old trading key',
  });
  expect(phone.store.getState()).toMatchObject({
    trade: { orderlyAccessPublicKey: phone.accessKey.publicKey, orderlyTradingPublicKey: 'old public key' },
    dashboard: { seedPhraseChangeSource: 'old source' },
  });
});

it('finishes a run that broke off, and keeps the key and the phrase that have come since', async () => {
  const phone = await startPhone();
  const { dashboardActions } = await import('src/Dashboard/store/home/dashboardSlice');
  phone.keepRecord();
  phone.failing.write = 'orderly_trading_key';
  await phone.migrate();
  // One failed write must keep the whole record, since it may hold the last copy of the trading
  // key.
  expect(phone.hasRecord()).toBe(true);
  expect(phone.report).toHaveBeenCalledTimes(1);
  expect(String(phone.report.mock.calls)).not.toContain('old trading key');

  phone.failing.write = '';
  // Whatever came in between the two runs is newer than the record, so the second run may fill
  // gaps but not overwrite.
  await phone.privateKeyStore.set('new key');
  await phone.seedPhraseStore.set('new phrase');
  phone.store.dispatch(dashboardActions.setSeedPhraseChangeSource('new source'));
  await phone.migrate();

  expect(Object.fromEntries(phone.items)).toMatchObject({
    private_key: 'new key',
    seed_phrase: 'new phrase',
    orderly_trading_key: 'old trading key',
  });
  expect(phone.store.getState().dashboard.seedPhraseChangeSource).toBe('new source');
  expect(phone.hasRecord()).toBe(false);
});

// If a failed read counted as empty, the old key would be written over the new one and the record
// deleted.
it('does not take an entry that cannot be read for an empty one', async () => {
  const phone = await startPhone();
  phone.keepRecord();
  phone.items.set('private_key', 'new key');
  phone.failing.read = 'private_key';
  await phone.migrate();

  expect(phone.items.get('private_key')).toBe('new key');
  expect(phone.hasRecord()).toBe(true);
});

describe('a trading key without its own entry', () => {
  // Sets up a state that names a trading public key while the secure store has no entry for the
  // trading key. What the access key's entry holds decides the outcome.
  async function repair(inAccessEntry: string) {
    const phone = await startPhone();
    const { tradeActions } = await import('src/Portfolio/store/trade/tradeSlice');
    const { deriveOrderlyTradingPublicKey } = await import('src/Portfolio/trade/tradingKey');
    // Pins the derivation to a known result: 12 + 108 + 8 hex digits are 128, the two 32-byte
    // coordinates of the generator.
    expect(deriveOrderlyTradingPublicKey(TRADING_KEY, false)).toMatch(/^79be667ef9dc[0-9a-f]{108}fb10d4b8$/);
    phone.store.dispatch(
      tradeActions.updateOrderlyTradingPublicKey(deriveOrderlyTradingPublicKey(TRADING_KEY)),
    );
    phone.store.dispatch(tradeActions.updateOrderlyAccessPublicKey('access'));
    phone.items.set('orderly_access_key', inAccessEntry);
    await phone.migrate();
    return { items: Object.fromEntries(phone.items), ...phone.store.getState().trade };
  }

  // The entry is moved, not copied, and the public access key goes with it, as no access key is
  // left to match it.
  it('is taken out of the access key’s entry', async () => {
    const { items, orderlyAccessPublicKey, orderlyTradingPublicKey } = await repair(TRADING_KEY);
    expect(items).toEqual({ orderly_trading_key: TRADING_KEY });
    expect(orderlyAccessPublicKey).toBeUndefined();
    expect(orderlyTradingPublicKey).toHaveLength(88);
  });

  // Nothing on the phone can sign for that trading public key, so it is dropped, while the access
  // key and its public half stay.
  it('is forgotten when that entry holds a real access key', async () => {
    const { items, orderlyAccessPublicKey, orderlyTradingPublicKey } = await repair('ed25519:Access');
    expect(items).toEqual({ orderly_access_key: 'ed25519:Access' });
    expect([orderlyAccessPublicKey, orderlyTradingPublicKey]).toEqual(['access', undefined]);
  });
});

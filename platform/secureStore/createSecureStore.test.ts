/*
 * Tests the encrypting store over a vault in memory. The vault holds one key, so a second store
 * made over it plays the app after a restart. Its map of items is open to the tests, which look at
 * the sealed bytes and put them under another name.
 */
import { webcrypto } from 'node:crypto';
import { createSecureStore, type SealedItem, type Vault } from './createSecureStore';

const options = { accessible: 'whenUnlockedThisDeviceOnly' } as const;

beforeAll(() => {
  // Puts Node's implementation under the global `crypto`; it has to be there before `createVault`,
  // which makes a key at once.
  Object.defineProperty(globalThis.crypto, 'subtle', { value: webcrypto.subtle, configurable: true });
});

function createVault() {
  const items = new Map<string, SealedItem>();
  const key = crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  const vault: Vault = {
    getKey: () => key,
    read: async (name) => items.get(name),
    write: async (name, item) => void items.set(name, item),
    remove: async (name) => void items.delete(name),
  };
  return { items, vault };
}

test('keeps values that only the same key and name can read', async () => {
  const { items, vault } = createVault();
  await createSecureStore(vault).setItem('private_key', 'ed25519:secret', options);

  const afterRestart = createSecureStore(vault);
  expect(await afterRestart.getItem('private_key', options)).toBe('ed25519:secret');
  expect(await afterRestart.getItem('seed_phrase', options)).toBeNull();
  const item = items.get('private_key')!;
  expect(Buffer.from(item.content).toString('latin1')).not.toContain('secret');
  // The same nonce and content under another name: the name is authenticated with the content, so
  // decryption fails, where a missing item gives null.
  items.set('seed_phrase', item);
  await expect(afterRestart.getItem('seed_phrase', options)).rejects.toThrow();
});

test('a deletion right after a write leaves nothing behind', async () => {
  const { items, vault } = createVault();
  const store = createSecureStore(vault);
  // Neither call waits for the other. Sealing takes several steps, so without the queue the
  // deletion would come first and the item would stay.
  await Promise.all([
    store.setItem('private_key', 'ed25519:secret', options),
    store.deleteItem('private_key', options),
  ]);
  expect(items.size).toBe(0);
});

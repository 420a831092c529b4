import { canKeepSecrets, createBrowserVault } from './browserVault';
import { createSecureStore } from './createSecureStore';
import type { SecureStore } from './types';

function createMemoryStore(): SecureStore {
  const items = new Map<string, string>();
  return {
    getItem: async (name) => items.get(name) ?? null,
    setItem: async (name, value) => void items.set(name, value),
    deleteItem: async (name) => void items.delete(name),
  };
}

/**
 * For development only: a browser has no safe place for keys. Values are encrypted with a key that scripts can use
 * but not read, so nothing readable lies in the browser's storage; a script on this page could still ask for them.
 */
export const secureStore: SecureStore = canKeepSecrets
  ? createSecureStore(createBrowserVault())
  : createMemoryStore();

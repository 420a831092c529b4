import { inOrder } from './inOrder';
import type { SecureStore } from './types';

export interface SealedItem {
  nonce: Uint8Array<ArrayBuffer>;
  content: ArrayBuffer;
}

/** Where the browser keeps sealed items and the one key that opens them. */
export interface Vault {
  /** The kept key; the first caller's new one becomes it. */
  getKey(): Promise<CryptoKey>;
  read(name: string): Promise<SealedItem | undefined>;
  write(name: string, item: SealedItem): Promise<void>;
  remove(name: string): Promise<void>;
}

const nameAsData = (name: string) => new TextEncoder().encode(name);

export function createSecureStore(vault: Vault): SecureStore {
  let key: Promise<CryptoKey> | undefined;
  const getKey = () => {
    key ??= vault.getKey().catch((error) => {
      key = undefined;
      throw error;
    });
    return key;
  };
  // The name is sealed in as well: an item moved to another name can't be opened.
  const parameters = (name: string, nonce: Uint8Array<ArrayBuffer>) => ({
    name: 'AES-GCM',
    iv: nonce,
    additionalData: nameAsData(name),
  });

  async function seal(name: string, value: string): Promise<SealedItem> {
    const nonce = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(value);
    return { nonce, content: await crypto.subtle.encrypt(parameters(name, nonce), await getKey(), text) };
  }

  return inOrder({
    async getItem(name) {
      const item = await vault.read(name);
      if (!item) return null;
      const content = await crypto.subtle.decrypt(parameters(name, item.nonce), await getKey(), item.content);
      return new TextDecoder().decode(content);
    },
    setItem: async (name, value) => vault.write(name, await seal(name, value)),
    deleteItem: (name) => vault.remove(name),
  });
}

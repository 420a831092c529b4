/** The device's fast key-value store. Its records are encrypted at rest. */
export interface KeyValueStore {
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  set(key: string, value: string | number): void;
  remove(key: string): void;
  getAllKeys(): string[];
}

/**
 * Makes the store ready and then calls back. Phones call back before this returns; a browser has to fetch
 * the encryption key first. Nothing may read the store earlier.
 */
export type OpenKeyValueStore = (whenOpen: () => void) => void;

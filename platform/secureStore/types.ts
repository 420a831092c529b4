export interface SecureStoreOptions {
  /** All items stay on this device and are never restored from a backup. */
  accessible: 'whenUnlockedThisDeviceOnly' | 'afterFirstUnlockThisDeviceOnly';
}

export interface SecureStore {
  getItem(key: string, options: SecureStoreOptions): Promise<string | null>;
  setItem(key: string, value: string, options: SecureStoreOptions): Promise<void>;
  deleteItem(key: string, options: SecureStoreOptions): Promise<void>;
}

/** Generic-password items of the phone's keychain, addressed by service name. */
export interface Keychain {
  /** The password text of the item, or null when there is none. */
  getPassword(service: string): Promise<string | null>;
  /** Accessible only while unlocked and only on this device. Without a storage type the AES one is used. */
  setPassword(service: string, username: string, password: string, storage?: string): Promise<void>;
  reset(service: string): Promise<void>;
}

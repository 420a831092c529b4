export type NetworkId = 'mainnet' | 'testnet';

/** Private keys in their text form, by network and account, for as long as the process lives. Never saved. */
export class InMemoryKeyStore {
  private readonly keys = new Map<string, string>();

  getKey(network: NetworkId, accountId: string): string | undefined {
    return this.keys.get(`${network}:${accountId}`);
  }

  setKey(network: NetworkId, accountId: string, privateKey: string): void {
    this.keys.set(`${network}:${accountId}`, privateKey);
  }

  removeKey(network: NetworkId, accountId: string): void {
    this.keys.delete(`${network}:${accountId}`);
  }

  clear(): void {
    this.keys.clear();
  }
}

/** The wallet account's device key. */
export const keyStore = new InMemoryKeyStore();
/** The trading access key. */
export const orderlyKeyStore = new InMemoryKeyStore();

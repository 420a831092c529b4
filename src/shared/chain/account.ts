import type { RootState } from 'src/App/store/rootReducer';
import { legacySecureKeyStore, privateKeyStore, seedPhraseStore } from 'src/shared/secure/secureStores';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import type { ChainAccount } from './ChainAccount';
import { keyStore } from './keyStores';
import { getNearConfigs, getNetworkString, type Network } from './network';

/** The device's private key, wherever this or an older build keeps it. */
export async function getPrivateKey(): Promise<string | undefined> {
  return (await privateKeyStore.get()) || (await legacySecureKeyStore.get())?.privateKey;
}

/** The phrase that this phone keeps, wherever this or an older build has put it. */
export async function getSeedPhrase(): Promise<string | undefined> {
  return (await seedPhraseStore.get()) || (await legacySecureKeyStore.get())?.seedPhrase;
}

/** The wallet's connection, with the device key at hand for the given account. */
export async function getNetwork(state: RootState, accountId?: string): Promise<Network> {
  const config = getNearConfigs(state)[getNetworkString(state)];
  if (accountId) await refreshKey(config.networkId, accountId);
  return { ...config, keyStore };
}

/** Without a key the account can still be read: signing fails later, where it matters. */
async function refreshKey(networkId: Network['networkId'], accountId: string): Promise<void> {
  try {
    const key = await getPrivateKey();
    if (key) keyStore.setKey(networkId, accountId, key);
  } catch {
    // See above.
  }
}

/** The signed-in account on the chain, or another one, which can only be read. */
export async function getAccount(state: RootState, accountId?: string): Promise<ChainAccount> {
  const ownId = getAccountId(state);
  const [network, { ChainAccount }] = await Promise.all([getNetwork(state, ownId), import('./client')]);
  return new ChainAccount(accountId ?? ownId ?? '', network);
}

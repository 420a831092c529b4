import { buildSettings } from 'platform/buildSettings';
import type { RootState } from 'src/App/store/rootReducer';
import { featureFlag } from 'src/shared/store/config/featureFlag';
import { getDevMenuTestnetEnabled } from 'src/shared/store/settings/settingsSelectors';
import { orderlyKeyStore, type InMemoryKeyStore, type NetworkId } from './keyStores';

export interface NetworkConfig {
  networkId: NetworkId;
  nodeUrl: string;
  /** Sent with every request to the node. */
  headers: Record<string, string>;
}

/** A connection and the keys that sign on it. */
export interface Network extends NetworkConfig {
  keyStore: InMemoryKeyStore;
}

const configOf = (networkId: NetworkId): NetworkConfig => ({
  networkId,
  get nodeUrl() {
    return buildSettings.nearNodes[networkId];
  },
  headers: { Referer: buildSettings.websiteUrl },
});
const testnet = configOf('testnet');
const mainnet = configOf('mainnet');

export const nearConfigs = featureFlag('feature_wallet_near_config', {
  testnet,
  mainnet,
  orderlyTestnet: testnet,
  orderlyMainnet: mainnet,
});

const testnetFeature = featureFlag('feature_testnet', false);
const mpcRecoveryUrl = featureFlag<string>('feature_mpc_recovery_url');

export const getTestnetFeature = testnetFeature.select;
export const getTestnetEnabled = (state: RootState) =>
  getDevMenuTestnetEnabled(state) || getTestnetFeature(state);
export const getNearConfigs = nearConfigs.select;
export const getNetworkString = (state: RootState): NetworkId =>
  getTestnetEnabled(state) ? 'testnet' : 'mainnet';

export function getOrderlyNetwork(state: RootState): Network {
  const configs = getNearConfigs(state);
  return {
    ...(getTestnetEnabled(state) ? configs.orderlyTestnet : configs.orderlyMainnet),
    keyStore: orderlyKeyStore,
  };
}

/** What the signing service's answers are checked with: never taken from the remote configuration. */
export const getMpcPublicKey = (state: RootState) => buildSettings.mpc[getNetworkString(state)].publicKey;
export const getMpcSalt = (state: RootState) => Number(buildSettings.mpc[getNetworkString(state)].salt);
export const getMpcRecoveryUrl = (state: RootState) =>
  mpcRecoveryUrl.select(state) || buildSettings.mpc[getNetworkString(state)].url;

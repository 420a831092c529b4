import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import type { Network, NetworkStatus } from './types';

const toStatus = ({ isConnected, isInternetReachable }: NetworkState): NetworkStatus => ({
  isConnected: isConnected ?? false,
  isInternetReachable: isInternetReachable ?? null,
});

export const network: Network = {
  subscribe(listener) {
    let isWaiting = true;
    const subscription = addNetworkStateListener((state) => {
      isWaiting = false;
      listener(toStatus(state));
    });
    // A change that came first is newer than this answer.
    getNetworkStateAsync().then(
      (state) => isWaiting && listener(toStatus(state)),
      () => undefined,
    );
    return () => {
      isWaiting = false;
      subscription.remove();
    };
  },
};

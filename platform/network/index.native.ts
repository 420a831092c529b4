import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { afterReturn } from '../appState/afterReturn';
import type { Network, NetworkStatus } from './types';

/** In milliseconds. What Android has held back from an app that slept comes late, and the last of it may be old. */
const SETTLING_TIME = 2000;

const toStatus = ({ isConnected, isInternetReachable }: NetworkState): NetworkStatus => ({
  isConnected: isConnected ?? false,
  isInternetReachable: isInternetReachable ?? null,
});

export const network: Network = {
  subscribe(listener) {
    let changes = 0;
    const subscription = addNetworkStateListener((state) => {
      changes++;
      listener(toStatus(state));
    });
    const ask = () => {
      const before = changes;
      getNetworkStateAsync().then(
        // A change that came first is newer than this answer.
        (state) => changes === before && listener(toStatus(state)),
        () => undefined,
      );
    };
    ask();
    const stopAsking = afterReturn(SETTLING_TIME, ask);
    return () => {
      // An answer on its way is for nobody any more.
      changes++;
      stopAsking();
      subscription.remove();
    };
  },
};

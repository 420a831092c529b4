import { offerControl } from '../control';
import { createChannel } from '../control/createChannel';
import type { Network, NetworkStatus } from './types';

const changes = createChannel<NetworkStatus>();
let status = statusOf(navigator.onLine);

function statusOf(isOnline: boolean): NetworkStatus {
  return { isConnected: isOnline, isInternetReachable: isOnline };
}

function report(next: NetworkStatus): void {
  status = next;
  changes.send(status);
}

window.addEventListener('online', () => report(statusOf(true)));
window.addEventListener('offline', () => report(statusOf(false)));
offerControl({ setNetwork: report });

export const network: Network = {
  subscribe(listener) {
    let isActive = true;
    const unsubscribe = changes.subscribe(listener);
    queueMicrotask(() => isActive && listener(status));
    return () => {
      isActive = false;
      unsubscribe();
    };
  },
};

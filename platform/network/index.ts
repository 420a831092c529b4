import { offerControl } from '../control';
import type { Network, NetworkStatus } from './types';

const listeners = new Set<(status: NetworkStatus) => void>();
let status = statusOf(navigator.onLine);

function statusOf(isOnline: boolean): NetworkStatus {
  return { isConnected: isOnline, isInternetReachable: isOnline };
}

function report(next: NetworkStatus): void {
  status = next;
  listeners.forEach((listener) => listener(status));
}

window.addEventListener('online', () => report(statusOf(true)));
window.addEventListener('offline', () => report(statusOf(false)));
offerControl({ setNetwork: report });

export const network: Network = {
  subscribe(listener) {
    listeners.add(listener);
    queueMicrotask(() => {
      if (listeners.has(listener)) listener(status);
    });
    return () => void listeners.delete(listener);
  },
};

import type { NetworkStatus } from 'platform/network/types';
import { createWalletStore } from 'src/testing/createWalletStore';
import { setupNetworkListeners } from './setupNetworkListeners';

let mockReport: (status: NetworkStatus) => void;
jest.mock('platform/network', () => ({
  network: { subscribe: (listener: typeof mockReport) => void (mockReport = listener) },
}));

test('the phone is offline without reception, too, but a network that has just come counts at once', () => {
  const store = createWalletStore({});
  setupNetworkListeners(store);
  const report = (isConnected: boolean, isInternetReachable: boolean | null) => {
    mockReport({ isConnected, isInternetReachable });
    return store.getState().rozivApi.config.online;
  };
  expect([report(true, false), report(true, true)]).toEqual([false, true]);
  expect([report(false, false), report(true, false), report(true, false)]).toEqual([false, true, true]);
  expect(report(true, null)).toBe(true);
});

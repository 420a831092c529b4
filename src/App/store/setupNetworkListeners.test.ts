import type { NetworkStatus } from 'platform/network/types';
import { onNetworkReturn } from 'src/shared/networkReturn';
import { createWalletStore } from 'src/testing/createWalletStore';
import { setupNetworkListeners } from './setupNetworkListeners';

let mockReport: (status: NetworkStatus) => void;
jest.mock('platform/network', () => ({
  network: { subscribe: (listener: typeof mockReport) => void (mockReport = listener) },
}));

const ONLINE: NetworkStatus = { isConnected: true, isInternetReachable: true };
const OFFLINE: NetworkStatus = { isConnected: false, isInternetReachable: false };
const UNREACHABLE: NetworkStatus = { isConnected: true, isInternetReachable: false };
const UNKNOWN: NetworkStatus = { isConnected: true, isInternetReachable: null };

test.each([
  ['a start without reception', [UNREACHABLE, UNREACHABLE, ONLINE], [0, 0, 1]],
  ['reception that is lost for a while', [ONLINE, UNREACHABLE, UNREACHABLE, ONLINE], [0, 0, 0, 1]],
  ['a new network, which counts at once', [OFFLINE, UNREACHABLE, UNREACHABLE, ONLINE], [0, 1, 1, 1]],
  ['a new network of which nothing is known', [OFFLINE, UNKNOWN, ONLINE], [0, 1, 1]],
  ['a new network that leads nowhere for a minute', [OFFLINE, UNREACHABLE, 60_000, ONLINE], [0, 1, 1, 2]],
])('%s', (_, events, returns) => {
  let now = 0;
  const clock = jest.spyOn(performance, 'now').mockImplementation(() => now);
  setupNetworkListeners(createWalletStore({}));
  let count = 0;
  const stop = onNetworkReturn(() => count++);
  const counts = events.map((event) => {
    if (typeof event === 'number') now += event;
    else mockReport(event);
    return count;
  });
  stop();
  clock.mockRestore();
  expect(counts).toEqual(returns);
});

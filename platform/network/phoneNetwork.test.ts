import type { NetworkState } from 'expo-network';
import { network } from './index.native';

const online: NetworkState = { isConnected: true, isInternetReachable: true };
const offline: NetworkState = { isConnected: false, isInternetReachable: false };

const mockPhone = {
  state: offline,
  tell: undefined as ((state: NetworkState) => void) | undefined,
};
jest.mock('expo-network', () => ({
  addNetworkStateListener(listener: typeof mockPhone.tell) {
    mockPhone.tell = listener;
    return { remove: () => (mockPhone.tell = undefined) };
  },
  getNetworkStateAsync: async () => mockPhone.state,
}));

const leaveAndReturn = () => {
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  for (const state of ['hidden', 'visible'] as const) {
    visibility.mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  }
};
const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

beforeEach(() => void jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the app learns on its return that the phone is online again, though nobody has told it', async () => {
  const listener = jest.fn();
  const stop = network.subscribe(listener);
  await pass(0);
  expect(listener.mock.lastCall).toEqual([offline]);

  mockPhone.state = online;
  leaveAndReturn();
  // Old news, held back while the app slept.
  mockPhone.tell!(offline);
  await pass(2000);
  expect(listener.mock.lastCall).toEqual([online]);

  stop();
  const calls = listener.mock.calls.length;
  leaveAndReturn();
  await pass(60_000);
  expect(listener).toHaveBeenCalledTimes(calls);
});

test('a change is newer than an answer that comes after it', async () => {
  const listener = jest.fn();
  mockPhone.state = offline;
  const stop = network.subscribe(listener);
  mockPhone.tell!(online);
  await pass(0);
  expect(listener.mock.calls).toEqual([[online]]);
  stop();
});

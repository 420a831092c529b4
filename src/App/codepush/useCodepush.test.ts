/*
 * Checks that useCodepush syncs once, and only after the configuration has arrived and stayed
 * settled for the whole delay.
 */
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import { useCodepush } from './useCodepush';

/**
 * Jest lifts jest.mock above the imports and lets its factory use an outer variable only if the
 * name starts with "mock".
 */
const mockSync = jest.fn();
jest.mock('./useSyncCodepush', () => ({
  ...jest.requireActual('./useSyncCodepush'),
  useSyncCodepush: () => mockSync,
}));
jest.mock('src/shared/toasts', () => ({ useToast: () => ({}) }));

it('asks for a newer bundle a second after the configuration has last settled', async () => {
  jest.useFakeTimers();
  const store = createWalletStore({});
  const { act } = mountHook(store, useCodepush);
  const request = (requestStatus: string) => {
    const meta = { requestId: 'config', requestStatus, arg: { endpointName: 'getConfig' } };
    act(
      () =>
        void store.dispatch({ type: `rozivApi/executeQuery/${requestStatus}`, payload: { data: {} }, meta }),
    );
  };
  const syncsAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    return mockSync.mock.calls.length;
  };

  expect(syncsAfter(5000)).toBe(0);
  request('pending');
  request('fulfilled');
  // 900 is short of the default delay of 1000, and the next request must cancel that timer.
  expect(syncsAfter(900)).toBe(0);
  request('pending');
  expect(syncsAfter(5000)).toBe(0);
  request('fulfilled');
  expect(syncsAfter(1000)).toBe(1);
  expect(syncsAfter(60_000)).toBe(1);
});

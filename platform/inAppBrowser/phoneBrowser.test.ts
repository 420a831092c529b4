/*
 * Checks `open` against a mocked browser that answers 'opened' at once and an app state that the
 * test changes by hand.
 */
import type { AppStateStatus } from '../appState/types';
import { inAppBrowser } from './index.native';

/**
 * Jest lets a lifted mock factory use outer variables only if their names begin with `mock`.
 */
const mockListeners = new Set<(status: AppStateStatus) => void>();

jest.mock('expo-web-browser', () => ({ openBrowserAsync: async () => ({ type: 'opened' }) }));
jest.mock('../appState', () => ({
  appState: {
    subscribe(listener: (status: AppStateStatus) => void) {
      mockListeners.add(listener);
      return () => mockListeners.delete(listener);
    },
  },
}));

test('a page on Android ends when the user comes back from it, not when it opens', async () => {
  const onEnd = jest.fn();
  void inAppBrowser.open('https://example.com', { toolbarColor: 'black' }).then(onEnd);
  const change = async (status: AppStateStatus) => {
    mockListeners.forEach((listener) => listener(status));
    // Pending promise callbacks run before this timer, so `onEnd` has had its chance.
    await new Promise((resolve) => setTimeout(resolve));
  };
  await change('active');
  await change('background');
  expect(onEnd).not.toHaveBeenCalled();
  await change('active');
  expect(onEnd).toHaveBeenCalledWith({ type: 'cancel' });
  expect(mockListeners.size).toBe(0);
});

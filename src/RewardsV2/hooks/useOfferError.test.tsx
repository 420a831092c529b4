/*
 * Checks with fake timers that two failures close together lead to one toast and one error screen,
 * for the later of them, even after an unmount.
 */
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import { useHandleOfferError } from './useOfferError';

/**
 * Jest lifts `jest.mock` above these lines and lets a factory use outer variables whose names
 * begin with `mock`. They are read when the hooks run, and by then they are set.
 */
const mockNavigation = { navigate: jest.fn(), replace: jest.fn() };
const mockToast = { show: jest.fn() };
jest.mock('src/shared/navigation/appNavigation', () => ({ useAppNavigation: () => mockNavigation }));
jest.mock('src/shared/toasts', () => ({
  ...jest.requireActual('src/shared/toasts'),
  useToast: () => mockToast,
}));

afterEach(() => jest.useRealTimers());

it('shows the last of a burst of failures once, also when its screen has gone', async () => {
  const { result, unmount } = mountHook(createWalletStore({}), () => useHandleOfferError(true));
  jest.useFakeTimers();

  // The second failure comes after 299 ms, one short of the wait, so it still cancels this one.
  result.current.debouncedHandleOfferError(new Error('Purchase has been canceled'));
  jest.advanceTimersByTime(299);
  result.current.debouncedHandleOfferError({ errors: [{ code: 'out_of_stock', status: 422 }] });
  unmount();
  jest.advanceTimersByTime(300);

  expect(mockToast.show).toHaveBeenCalledTimes(1);
  expect(mockNavigation.replace.mock.calls).toEqual([['OfferError', { errorCode: 'out_of_stock' }]]);
  expect(mockNavigation.navigate).not.toHaveBeenCalled();
});

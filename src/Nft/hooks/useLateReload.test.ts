/*
 * Drives the hook with fake timers and a mocked focus, and counts the calls of the reload
 * function. The count grows by one per 3000 ms while the list is lacking and the screen focused,
 * and stands still otherwise.
 */
import { act, renderHook } from '@testing-library/react';
import { useLateReload } from './useLateReload';

/**
 * The "mock" prefix lets the hoisted factory below refer to this variable, which is read at each
 * render.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

it('reads a list once every three seconds while it lacks something, and not behind another screen', async () => {
  jest.useFakeTimers();
  const reload = jest.fn<Promise<unknown>, []>(() => Promise.resolve());
  const { rerender } = renderHook(({ isLacking }) => useLateReload(reload, isLacking), {
    initialProps: { isLacking: true },
  });
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const counts: number[] = [];
  for (let load = 1; load <= 4; load++) {
    // The list changes in between.
    rerender({ isLacking: true });
    await pass(3000);
    counts.push(reload.mock.calls.length);
  }
  expect(counts).toEqual([1, 2, 3, 4]);

  // Nothing has changed, and yet it is read again.
  reload.mockResolvedValueOnce({ type: '', meta: { requestId: '1', requestStatus: 'rejected' } });
  // Two periods take the count from 4 to 6, although the first answer is a rejected action.
  await pass(6000);
  expect(reload).toHaveBeenCalledTimes(6);

  mockIsFocused = false;
  rerender({ isLacking: true });
  await pass(9000);
  expect(reload).toHaveBeenCalledTimes(6);

  mockIsFocused = true;
  rerender({ isLacking: true });
  await pass(3000);
  rerender({ isLacking: false });
  await pass(9000);
  expect(reload).toHaveBeenCalledTimes(7);
  jest.useRealTimers();
});

import { act, renderHook } from '@testing-library/react';
import { useLateReload } from './useLateReload';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

it('reads a list once every three seconds, however many cards ask, and not behind another screen', async () => {
  jest.useFakeTimers();
  const reload = jest.fn<Promise<unknown>, []>(() => Promise.resolve());
  const { result, rerender } = renderHook(({ list }) => useLateReload(reload, list), {
    initialProps: { list: [0] },
  });
  // Two cards whose time is up ask after each load, and at each change of the list in between.
  const counts = [1, 2, 3, 4].map((load) => {
    for (const change of [0, 0.5]) {
      rerender({ list: [load + change] });
      act(() => [result.current, result.current].forEach((ask) => ask()));
    }
    act(() => jest.advanceTimersByTime(3000));
    return reload.mock.calls.length;
  });
  expect(counts).toEqual([1, 2, 3, 4]);

  // Nothing has changed, and yet those who wait ask again.
  const before = result.current;
  reload.mockResolvedValueOnce({ type: '', meta: { requestId: '1', requestStatus: 'rejected' } });
  act(() => before());
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(result.current).not.toBe(before);

  act(() => result.current());
  mockIsFocused = false;
  rerender({ list: [5] });
  act(() => result.current());
  act(() => jest.advanceTimersByTime(9000));
  expect(reload).toHaveBeenCalledTimes(5);
  jest.useRealTimers();
});

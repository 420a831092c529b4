import { act, renderHook } from '@testing-library/react';
import { useLateReload } from './useLateReload';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

it('reads a list once every three seconds, however many cards ask, and not behind another screen', () => {
  jest.useFakeTimers();
  const reload = jest.fn(() => Promise.resolve());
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

  act(() => result.current());
  mockIsFocused = false;
  rerender({ list: [5] });
  act(() => result.current());
  act(() => jest.advanceTimersByTime(9000));
  expect(reload).toHaveBeenCalledTimes(4);
  jest.useRealTimers();
});

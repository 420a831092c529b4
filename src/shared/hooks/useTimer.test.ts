/*
 * Runs the countdown hook on fake timers, where moving the timers on and moving the clock are two
 * separate acts. A pass lets planned ticks fire and moves the clock with them; setSystemTime moves
 * the clock alone, as when no timer could run.
 */
import { act, renderHook } from '@testing-library/react';
import { useTimer } from './useTimer';

jest.mock('platform/spareTime', () => ({ inSpareTime: (work: () => void) => void work() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const start = (seconds: number) => renderHook(useTimer, { initialProps: seconds });

it('counts by the clock, also while no timer ran, and ends on exactly 0', () => {
  const { result } = start(60);
  pass(1000);
  expect(result.current).toBe(59);
  // No tick fires during this jump. The next one finds 32 of the 60 seconds gone and shows 28,
  // where counting ticks would give 58.
  jest.setSystemTime(Date.now() + 30_000);
  pass(1000);
  expect(result.current).toBe(28);
  jest.setSystemTime(Date.now() + 3_600_000);
  pass(1000);
  expect(result.current).toBe(0);
  expect(jest.getTimerCount()).toBe(0);
});

it('starts again from each new value, also from one that it has counted before', () => {
  const { result, rerender } = start(5);
  pass(5000);
  rerender(9);
  expect(result.current).toBe(9);
  rerender(5);
  expect(result.current).toBe(5);
  pass(2000);
  expect(result.current).toBe(3);
});

// After one second the caller passes 9 instead of 10, so the hook starts again, with the same end.
// The eleventh pass shows that it stays at 0.
it('keeps its pace for a caller that works out the start anew at each drawing', () => {
  const end = Date.now() + 10_000;
  const { result } = renderHook(() => useTimer((end - Date.now()) / 1000));
  const seen = Array.from({ length: 11 }, () => (pass(1000), result.current));
  expect(seen).toEqual([9, 8, 7, 6, 5, 4, 3, 2, 1, 0, 0]);
});

it.each([0, -3, NaN])('is over at once from %d', (seconds) => {
  expect(start(seconds).result.current).toBe(0);
});

import { act, renderHook } from '@testing-library/react';
import { useUnlockCountdown } from './useUnlockCountdown';

jest.mock('platform/spareTime', () => ({ inSpareTime: (work: () => void) => void work() }));

const mockWheel = { spinWillUnlockAt: 0, startedAt: 1, canMakeASpin: false };
jest.mock('./useSpinTheWheel', () => ({ useSpinTheWheel: () => mockWheel }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('has the wheel read at the end of the countdown, and once more if the server still keeps it locked', () => {
  mockWheel.spinWillUnlockAt = Date.now() / 1000 + 5;
  const read = jest.fn();
  const { rerender } = renderHook(() => useUnlockCountdown(read));
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  pass(4);
  expect(read).toHaveBeenCalledTimes(0);
  pass(2);
  expect(read).toHaveBeenCalledTimes(1);
  pass(50);
  expect(read).toHaveBeenCalledTimes(1);
  pass(120);
  expect(read).toHaveBeenCalledTimes(2);

  mockWheel.spinWillUnlockAt = Date.now() / 1000 + 5;
  rerender();
  pass(6);
  expect(read).toHaveBeenCalledTimes(3);
  mockWheel.canMakeASpin = true;
  rerender();
  pass(120);
  expect(read).toHaveBeenCalledTimes(3);
});

import { loadCore } from 'src/testing/loadCore';
import { mountHook } from 'src/testing/mountHook';
import { useIsClaimTotalDue } from './useIsClaimTotalDue';

jest.mock('src/Grow/hooks/useJarReads', () => ({ useJarsReading: () => ({ isKnown: false }) }));
afterEach(() => jest.useRealTimers());

it.each([
  ['hides no longer what the others owe', true],
  ['never makes a total of nothing', false],
])('a source that stays silent %s', async (_, isAnythingOwed) => {
  const { store } = await loadCore();
  jest.useFakeTimers();
  const { result, act } = mountHook(store, () => useIsClaimTotalDue(isAnythingOwed));

  expect(result.current).toBe(false);
  act(() => jest.advanceTimersByTime(8000));
  expect(result.current).toBe(isAnythingOwed);
});

import { loadCore } from 'src/testing/loadCore';
import { mountHook } from 'src/testing/mountHook';
import { useClaimTotalReading } from './useClaimTotalReading';

jest.mock('src/Grow/hooks/useJarReads', () => ({
  useJarsReading: () => ({ isKnown: false, reload: () => undefined }),
}));
jest.mock('../store/settleClaim', () => ({ readWhatIsOwed: () => ({ type: 'read' }) }));
afterEach(() => jest.useRealTimers());

it('makes no total of a part, and offers to ask a silent source again', async () => {
  const { store } = await loadCore();
  jest.useFakeTimers();
  const { result, act } = mountHook(store, useClaimTotalReading);

  expect(result.current).toMatchObject({ isKnown: false, hasFailed: false });
  act(() => jest.advanceTimersByTime(8000));
  expect(result.current).toMatchObject({ isKnown: false, hasFailed: true });
  act(() => void result.current.reload());
  expect(result.current).toMatchObject({ isKnown: false, hasFailed: false });
});

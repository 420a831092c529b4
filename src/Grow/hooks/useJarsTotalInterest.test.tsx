import { act, renderHook } from '@testing-library/react';
import { appState } from 'platform/appState';
import type { AppStateStatus } from 'platform/appState/types';
import { useJarsTotalInterest } from './useJarsTotalInterest';

const mockDispatch = jest.fn();
let mockIsSignedIn = false;
jest.mock('src/shared/hooks/useSignedIn', () => ({ useSignedIn: () => mockIsSignedIn }));
jest.mock('src/shared/store/hooks', () => ({ useAppDispatch: () => mockDispatch }));
jest.mock('./useDeFiJarsConfig', () => ({ useDeFiJarsConfig: () => ({ actualUpdateRate: 30_000 }) }));

/** The jars, and the steps of three periods. */
const LISTS = 4;

it('keeps one poll while signed in, however often the app comes back', () => {
  jest.useFakeTimers();
  let report: (status: AppStateStatus) => void = () => undefined;
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    report = listener;
    return () => undefined;
  });
  const readsWithin = (ms: number) => {
    mockDispatch.mockClear();
    jest.advanceTimersByTime(ms);
    return mockDispatch.mock.calls.length;
  };
  const { rerender } = renderHook(useJarsTotalInterest);
  expect(readsWithin(60_000)).toBe(0);

  mockIsSignedIn = true;
  rerender();
  expect(mockDispatch).toHaveBeenCalledTimes(3 + LISTS);
  for (let visit = 0; visit < 10; visit++) {
    jest.advanceTimersByTime(1000);
    act(() => report('background'));
    act(() => report('active'));
  }
  expect([readsWithin(29_999), readsWithin(1), readsWithin(30_000)]).toEqual([0, LISTS, LISTS]);

  mockIsSignedIn = false;
  rerender();
  expect(readsWithin(60_000)).toBe(0);
});

/*
 * Feeds a series of app states to the hook through a mocked subscription and checks which
 * callbacks run, and in what order.
 */
import { renderHook } from '@testing-library/react';
import { appState } from 'platform/appState';
import type { AppStateStatus } from 'platform/appState/types';
import { useAppState } from './useAppState';

it('tells a return from the background from the end of an interruption', () => {
  let report: (status: AppStateStatus) => void = () => undefined;
  jest.spyOn(appState, 'getCurrent').mockReturnValue('active');
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    report = listener;
    return () => undefined;
  });
  const calls: string[] = [];
  const note = (name: string) => () => void calls.push(name);
  renderHook(() =>
    useAppState({
      didBecomeActive: note('back'),
      didBecomeInactive: note('away'),
      didBecomeActiveAfterInactive: note('resumed'),
    }),
  );
  // Starting from 'active', the first 'inactive' calls nothing and the return from it gives
  // 'resumed'. The background gives 'away' and the return 'back'. The last 'inactive' is silent
  // again, and the background after it still gives 'away'.
  (['inactive', 'active', 'background', 'active', 'inactive', 'background'] as const).forEach((status) =>
    report(status),
  );
  expect(calls).toEqual(['resumed', 'away', 'back', 'away']);
});

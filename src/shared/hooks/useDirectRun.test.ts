/*
 * Holds back the start of the background service to check that two quick swipes lead to one
 * payment.
 */
import { backgroundService } from 'platform/backgroundService';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import { useDirectRun } from './useDirectRun';

afterEach(() => jest.restoreAllMocks());

test('a second swipe does nothing while the service is still starting', async () => {
  let begin: () => Promise<unknown>;
  // `start` resolves without running the task, which is kept in `begin` until the test lets it go.
  jest.spyOn(backgroundService, 'start').mockImplementation(async (task) => void (begin = task));
  const pay = jest.fn(async () => {});
  const { result, act } = mountHook(createWalletStore({ isSignedIn: true }), useDirectRun);

  act(() => [1, 2].forEach(() => result.current.run(pay, jest.fn())));
  expect(result.current).toMatchObject({ isRunning: true, swipeKey: 0 });

  await act(async () => void (await begin()));
  expect(pay).toHaveBeenCalledTimes(1);
  // The key rises by one, not two: the second swipe returned early and so has no end to count.
  expect(result.current).toMatchObject({ isRunning: false, swipeKey: 1 });
});

/*
 * Checks the two guards around a run that the user has swiped for: a second swipe is ignored from
 * the very first moment, and a background service that fails to start leaves the control usable.
 * The service is replaced by a spy, which either keeps the task for later or rejects.
 */
import { act, renderHook } from '@testing-library/react';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { useDirectRun } from './useDirectRun';

afterEach(() => jest.restoreAllMocks());

test('a second swipe does nothing while the service is still starting', async () => {
  let begin: () => Promise<unknown>;
  // Keeps the task without running it, as a service does that hasn't started yet.
  const execute = jest
    .spyOn(BackgroundTasks, 'execute')
    .mockImplementation(async (task) => void (begin = task));
  const pay = jest.fn(async () => {});
  const { result } = renderHook(useDirectRun);

  // Both swipes fall into one `act`, so no render comes between them. `isRunning` would still be
  // false for the second one; only a ref can stop it.
  act(() => [1, 2].forEach(() => result.current.run(pay, jest.fn())));
  expect(execute).toHaveBeenCalledTimes(1);
  expect(result.current.isRunning).toBe(true);

  await act(() => begin());
  expect(pay).toHaveBeenCalledTimes(1);
  expect(result.current.isRunning).toBe(false);
});

test('a service that cannot start is a failure, after which the user may swipe again', async () => {
  const error = new Error('Not allowed');
  jest.spyOn(BackgroundTasks, 'execute').mockRejectedValue(error);
  const [pay, onError] = [jest.fn(), jest.fn()];
  const { result } = renderHook(useDirectRun);

  // The second round proves that the first has released the lock. `swipeKey` grows by one with
  // each failure.
  for (const swipeKey of [1, 2]) {
    await act(async () => result.current.run(pay, onError));
    expect(result.current).toMatchObject({ isRunning: false, swipeKey });
  }
  expect(onError.mock.calls).toEqual([[error], [error]]);
  expect(pay).not.toHaveBeenCalled();
});

/*
 * Drives the backoff on fake timers, so its pauses cost no real time while `Date.now()` still
 * moves with them.
 */
import { exponentialBackoff } from './exponentialBackoff';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('tries until something comes, after ever longer pauses', async () => {
  const times: number[] = [];
  const start = Date.now();
  const [result] = exponentialBackoff(500, 12, 1.5, async () => {
    times.push(Date.now() - start);
    if (times.length === 1) throw new Error('not yet');
    return times.length === 3 ? 'nonce' : undefined;
  });
  await jest.runAllTimersAsync();
  expect(await result).toBe('nonce');
  // The first pause is 500 and the second 500 × 1.5 = 750, which puts the third attempt at 1250.
  expect(times).toEqual([0, 500, 1250]);
});

it.each([
  ['when the attempts are used up', 3, false],
  ['when it is cancelled', 1, true],
])('fails with the last error %s', async (_, tried, isCancelled) => {
  const step = jest.fn(async () => {
    throw new Error(`attempt ${step.mock.calls.length}`);
  });
  const [result, cancel] = exponentialBackoff(500, 3, 1.5, step);
  const failure = expect(result).rejects.toThrow(`attempt ${tried}`);
  // The first attempt has already begun by now, so cancelling still leaves one call and its error.
  if (isCancelled) cancel();
  await jest.runAllTimersAsync();
  await failure;
  expect(step).toHaveBeenCalledTimes(tried);
});

import { sleep } from './sleep';

/** Runs the operation and completes, or fails, no sooner than after `ms`: a progress display that flashes by reads as a fault. */
export async function withMinExecutionTime<Arguments extends unknown[], Result>(
  operation: (...args: Arguments) => Promise<Result>,
  ms: number,
  ...args: Arguments
): Promise<Result> {
  const [outcome] = await Promise.allSettled([operation(...args), sleep(ms)]);
  if (outcome.status === 'rejected') throw outcome.reason;
  return outcome.value;
}

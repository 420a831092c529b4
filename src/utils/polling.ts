import { sleep } from './sleep';

/**
 * Asks again and again until an answer is final. A failed question does not end it; giving up does, with the last
 * error.
 */
export function polling<Result>(
  interval: number,
  fetch: () => Promise<Result>,
  isFinal: (result: Result) => boolean,
): [result: Promise<Result>, cancel: () => void] {
  let isCancelled = false;

  async function run(): Promise<Result> {
    let lastError: unknown;
    do {
      try {
        const result = await fetch();
        if (isFinal(result)) return result;
      } catch (error) {
        lastError = error;
      }
      await sleep(interval);
    } while (!isCancelled);
    throw lastError;
  }

  return [run(), () => void (isCancelled = true)];
}

import { sleep } from './sleep';

/**
 * Tries a step until it gives something, each time after a longer pause. Returns the promise of the result and a
 * function that gives up; both ways of failing end with the step's last error.
 */
export function exponentialBackoff<Result>(
  firstPause: number,
  attempts: number,
  growth: number,
  step: () => Promise<Result | null | undefined>,
): [result: Promise<Result>, cancel: () => void] {
  let isCancelled = false;

  async function run(): Promise<Result> {
    let lastError: unknown;
    for (let attempt = 0; attempt < attempts && !isCancelled; attempt++) {
      try {
        const result = await step();
        if (result) return result;
      } catch (error) {
        lastError = error;
      }
      await sleep(firstPause * growth ** attempt);
    }
    throw lastError;
  }

  return [run(), () => void (isCancelled = true)];
}

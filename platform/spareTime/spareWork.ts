let isRunning = false;

/** Whether the caller is a part of work that has waited for spare time. What follows from it may wait as well. */
export const isSpareWork = () => isRunning;

/** For the two sides of this module. */
export function runAsSpareWork(work: () => void): void {
  isRunning = true;
  try {
    work();
  } finally {
    isRunning = false;
  }
}

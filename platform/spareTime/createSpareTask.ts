import { inSpareTime } from './index';

/**
 * Work that is asked for again and again. While it waits it is planned only once, and keeps its place in the queue:
 * sent to the end each time, it might never have its turn.
 */
export function createSpareTask(work: () => void) {
  let leaveQueue: (() => void) | undefined;
  return {
    plan() {
      leaveQueue ??= inSpareTime(() => {
        leaveQueue = undefined;
        work();
      });
    },
    callOff() {
      leaveQueue?.();
      leaveQueue = undefined;
    },
  };
}

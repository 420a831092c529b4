import type { Finger } from 'platform/fingers/types';
import type { Tap } from './GameLoop';
import { BATCH_MS } from './hits';
import { StepDirection } from './steps';

/** Where a finger hits a lane, in shares of the frame's width. On a border the first one counts. */
export const STEP_TARGETS = [
  { direction: StepDirection.left, left: 0, right: 0.365 },
  { direction: StepDirection.center, left: 0.365, right: 0.635 },
  { direction: StepDirection.right, left: 0.635, right: 1 },
] as const;

/**
 * Turns fingers into batches of taps. A batch closes by the moment at which its first finger went down, however late it is
 * heard of.
 */
export function batchTaps(onTap: (taps: readonly Tap[], closedAt: number) => void) {
  let batch: { taps: Tap[]; end: number; timer: ReturnType<typeof setTimeout> } | undefined;
  const close = () => {
    if (!batch) return;
    const { taps, end, timer } = batch;
    clearTimeout(timer);
    batch = undefined;
    onTap(taps, end);
  };
  return ({ x, moment }: Finger, frameWidth: number): void => {
    const share = x / frameWidth;
    const lane = STEP_TARGETS.find(({ left, right }) => share >= left && share <= right);
    if (!lane) return;
    if (batch && moment >= batch.end) close();
    const end = moment + BATCH_MS;
    batch ??= { taps: [], end, timer: setTimeout(close, Math.max(0, end - performance.now())) };
    batch.taps.push({ direction: lane.direction });
  };
}

import { runAsSpareWork } from './spareWork';

const FRAME_MS = 16;
/** The user's movement is over once nothing has moved for so long. */
const REST_MS = 150;
/** With so much of a frame left, the frame has just been drawn. */
const ROOM_MS = 8;
/** Where no frame has that much left, work waits no longer than this for one. */
const PATIENCE_MS = 100;

const waiting = new Set<() => void>();
let isPlanned = false;
let movedAt = -Infinity;

const getTimeUntilRest = () => movedAt + REST_MS - performance.now();

/** Tells of what a script moves frame by frame, as the sequel of a fling or a tap. */
export const noteMovement = () => void (movedAt = performance.now());

// Tests of plain logic have no window.
if (typeof addEventListener === 'function') {
  const options = { capture: true, passive: true };
  for (const type of ['touchstart', 'touchmove', 'touchend', 'wheel'])
    addEventListener(type, noteMovement, options);
  addEventListener('mousemove', ({ buttons }) => buttons > 0 && noteMovement(), options);
  // A scroll counts only as the sequel of a fling: what the app scrolls by itself could keep the work waiting for ever.
  addEventListener('scroll', () => getTimeUntilRest() > 0 && noteMovement(), options);
}

function afterNextFrame(next: () => void, since = performance.now()): void {
  if (typeof requestIdleCallback !== 'function') return void setTimeout(next);
  requestIdleCallback(
    (frame) => {
      const isGoodTime = frame.timeRemaining() >= ROOM_MS || performance.now() - since >= PATIENCE_MS;
      if (isGoodTime) next();
      else afterNextFrame(next, since);
    },
    { timeout: PATIENCE_MS },
  );
}

function doNext(): void {
  const untilRest = getTimeUntilRest();
  if (untilRest > 0) return void setTimeout(() => afterNextFrame(doNext), untilRest);
  const [work] = waiting;
  waiting.delete(work!);
  try {
    work?.();
  } finally {
    isPlanned = waiting.size > 0;
    // Two pieces in a row would share one frame's time.
    if (isPlanned) setTimeout(() => afterNextFrame(doNext), FRAME_MS);
  }
}

/**
 * Does a piece of work where it costs no frame, as a browser draws on the scripts' thread: right after a frame, one
 * piece at a time, and not while the user scrolls or drags. Returns what calls it off.
 */
export function inSpareTime(work: () => void): () => void {
  const entry = () => runAsSpareWork(work);
  waiting.add(entry);
  if (!isPlanned) afterNextFrame(doNext);
  isPlanned = true;
  return () => void waiting.delete(entry);
}

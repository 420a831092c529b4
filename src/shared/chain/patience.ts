import { sleep } from 'src/utils/sleep';

/** Phones may wait for an answer for ever. */
export const DEADLINE = 30_000;
/** How long a plain read may take. Phones send only a few requests at a time: it may have to wait for slow ones first. */
export const READING_TIME = 60_000;
/** How long a node may lag behind others. */
export const LAG_OF_NODES = 3000;
/** After so long every node has what others knew before in its last final block, too, from which contracts answer. */
export const LAG_OF_FINAL_BLOCKS = 4000;
/** How long a transaction may take before its outcome counts as unknown. */
export const PATIENCE = 180_000;

/** Gives up waiting, as if the connection had broken. What was asked for may take effect all the same. */
export function inTime<Answer>(answer: Promise<Answer>, time = DEADLINE): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('Network request failed')), time);
    void answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/** How long an attempt and the pause after it have taken. A phone that slept meanwhile has not been waiting. */
export const getTimeWaited = (start: number, pause: number): number =>
  Math.min(Math.max(pause, Date.now() - start), 2 * DEADLINE);

const PAUSE = 500;

/**
 * Tries again where a failure may only tell that a node lags behind others. The last try begins when all of them know what had
 * happened before the first. Phones change their clocks, but not this one.
 */
export async function despiteLag<Answer>(
  attempt: () => Promise<Answer>,
  mayBeLag: (error: unknown) => boolean,
): Promise<Answer> {
  const end = performance.now() + LAG_OF_NODES;
  for (;;) {
    const isLast = performance.now() >= end;
    try {
      return await attempt();
    } catch (error) {
      if (isLast || !mayBeLag(error)) throw error;
    }
    await sleep(PAUSE);
  }
}

/** Tries again after each pause until an attempt gives something. Gives nothing when the patience is used up. */
export async function keepTrying<Found>(
  attempt: () => Promise<Found | undefined>,
  pause: number,
  patience = PATIENCE,
): Promise<Found | undefined> {
  for (let waited = 0; waited < patience;) {
    const start = Date.now();
    const found = await attempt();
    if (found !== undefined) return found;
    await sleep(pause);
    waited += getTimeWaited(start, pause);
  }
  return undefined;
}

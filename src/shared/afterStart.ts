import { startTransition, useEffect, useState } from 'react';

const SLICE_MS = 8;

let waiting: Set<() => void> | undefined;
let isReleased = true;

export function holdBackgroundWork(): void {
  waiting ??= new Set();
  isReleased = false;
}

export function releaseBackgroundWork(): void {
  if (!isReleased) doNext();
}

/** Works in slices, so that frames and touches get through between them. */
function doNext(): void {
  isReleased = true;
  const end = performance.now() + SLICE_MS;
  // Set ahead, so that the rest goes on after a piece that throws.
  const timer = setTimeout(doNext);
  for (const work of waiting ?? []) {
    if (performance.now() > end) return;
    waiting?.delete(work);
    work();
  }
  clearTimeout(timer);
  waiting = undefined;
}

/**
 * Does what the first screen can do without once that is there, in the order of the calls; from then on, at once.
 * Returns what calls it off.
 */
export function afterStart(work: () => unknown): () => void {
  const held = waiting;
  const entry = () => void work();
  if (held) held.add(entry);
  else entry();
  return () => void held?.delete(entry);
}

/** For what is out of sight on the first screen: it is drawn afterwards, in the background. */
export function useIsAfterStart(): boolean {
  const [isAfter, setAfter] = useState(!waiting);
  useEffect(() => afterStart(() => startTransition(() => setAfter(true))), []);
  return isAfter;
}

import { startTransition, useEffect, useState } from 'react';

let waiting: Set<() => void> | undefined;

export function holdBackgroundWork(): void {
  waiting ??= new Set();
}

export function releaseBackgroundWork(): void {
  const held = waiting;
  waiting = undefined;
  held?.forEach((work) => work());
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

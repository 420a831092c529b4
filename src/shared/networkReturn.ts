const listeners = new Set<() => void>();
let returns = 0;

/** The phone is online again. */
export function noteNetworkReturn(): void {
  returns++;
  // Whoever begins to listen because of it hears only of the next.
  for (const listener of [...listeners]) listener();
}

export function onNetworkReturn(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Gives what tells whether the network has come back since. */
export function watchNetworkReturn(): () => boolean {
  const before = returns;
  return () => returns !== before;
}

const underWay = new Set<Promise<unknown>>();

/** For work during which the device key may be missing, or not be the account's: the key check waits for its end. */
export function whileKeysChange<Result>(work: () => Promise<Result>): Promise<Result> {
  const change = work();
  const end = () => underWay.delete(change);
  underWay.add(change);
  change.then(end, end);
  return change;
}

/** Completes when no such work is under way, however it has ended. */
export async function keysSettled(): Promise<void> {
  while (underWay.size > 0) await Promise.allSettled(underWay);
}

/**
 * For work that comes to nothing without a network, and is called for again whenever that or the app is back. It runs once at a
 * time. An attempt may have begun before the network was back: a call that comes meanwhile has another one follow it. Once an
 * attempt gives true, the work under its key is done for good.
 */
export function untilDone<Key>() {
  const work = new Map<Key, 'running' | 'called again' | 'done'>();
  return async (key: Key, attempt: () => Promise<boolean>): Promise<void> => {
    if (work.has(key)) {
      if (work.get(key) === 'running') work.set(key, 'called again');
      return;
    }
    try {
      do {
        work.set(key, 'running');
        if (await attempt()) return void work.set(key, 'done');
      } while (work.get(key) === 'called again');
    } finally {
      if (work.get(key) !== 'done') work.delete(key);
    }
  };
}

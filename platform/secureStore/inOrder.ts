import type { SecureStore } from './types';

/** A change takes several steps: one asked for later, such as a deletion after a write, must not overtake it. */
export function inOrder(store: SecureStore): SecureStore {
  let lastChange: Promise<void> = Promise.resolve();
  const queue = (change: () => Promise<void>) => {
    lastChange = lastChange.then(change, change);
    return lastChange;
  };
  return {
    getItem: store.getItem,
    setItem: (...item) => queue(() => store.setItem(...item)),
    deleteItem: (...item) => queue(() => store.deleteItem(...item)),
  };
}

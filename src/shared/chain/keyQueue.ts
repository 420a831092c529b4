import type { InMemoryKeyStore, NetworkId } from './keyStores';

interface KeyPlace {
  keyStore: InMemoryKeyStore;
  networkId: NetworkId;
  accountId: string;
}

const lastTurns = new WeakMap<InMemoryKeyStore, Map<string, Promise<unknown>>>();

/**
 * Runs a task when all that came before it for the same key have ended. A key's nonces must be used in order, so a task
 * lasts from reading the nonce to the last outcome. It must not wait for anything that may sign too.
 */
export function inTurn<Result>(
  { keyStore, networkId, accountId }: KeyPlace,
  task: () => Promise<Result>,
): Promise<Result> {
  const turns = lastTurns.get(keyStore) ?? new Map<string, Promise<unknown>>();
  const name = `${networkId}:${accountId}`;
  const result = (turns.get(name) ?? Promise.resolve()).then(task);
  lastTurns.set(
    keyStore,
    turns.set(
      name,
      result.catch(() => undefined),
    ),
  );
  return result;
}

import { useSyncExternalStore } from 'react';
import { createChannel } from 'platform/control/createChannel';
import { getIsSignedIn } from 'src/shared/hooks/useSignedIn';
import { legacySecureKeyStore, privateKeyStore, seedPhraseStore } from 'src/shared/secure/secureStores';
import type { WalletStore } from 'src/shared/store/hooks';

// Every road writes the same entries of the secure store, so only one may be under way.
let isRunning = false;
const changes = createChannel<void>();

function setRunning(value: boolean) {
  isRunning = value;
  changes.send();
}

export const canSignIn = ({ getState }: WalletStore): boolean => !isRunning && !getIsSignedIn(getState());

export const useIsSigningIn = (): boolean => useSyncExternalStore(changes.subscribe, () => isRunning);

/**
 * Runs a sign-in and tells whether it ran: none starts, or waits, beside another one or an open session. Steps that
 * have to wait for the user end here, and go on as a new run.
 */
export async function runSignIn(store: WalletStore, steps: () => Promise<unknown>): Promise<boolean> {
  if (!canSignIn(store)) return false;
  setRunning(true);
  try {
    // What an interrupted sign-in or an older build has left would pass for the backup of the account that is opened now.
    void legacySecureKeyStore.delete().catch(() => undefined);
    await seedPhraseStore.delete();
    await steps();
    return true;
  } finally {
    setRunning(false);
  }
}

/** Stores the key for steps of a run. When they fail it goes again, unless it has been replaced or signs a session. */
export async function withStoredKey<Result>(
  { getState }: WalletStore,
  privateKey: string,
  steps: () => Promise<Result>,
): Promise<Result> {
  await privateKeyStore.set(privateKey).catch(() => {
    // The store's own words could name what it was given.
    throw new Error('The key could not be stored on this phone');
  });
  const revision = privateKeyStore.getRevision();
  try {
    return await steps();
  } catch (error) {
    const isUnused = privateKeyStore.getRevision() === revision && !getIsSignedIn(getState());
    // What the user has to hear of is why the sign-in failed.
    if (isUnused) await privateKeyStore.delete().catch(() => undefined);
    throw error;
  }
}

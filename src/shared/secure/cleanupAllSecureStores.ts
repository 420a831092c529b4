import { identityProvider } from 'platform/identityProvider';
import { ErrorReporter } from 'src/shared/errorReporter';
import { MMKVSyncStorage } from 'src/shared/store/persistence';
import { sleep } from 'src/utils/sleep';
import type { SecureEntry } from './createSecureStore';
import {
  keptKeysStore,
  legacySecureKeyStore,
  orderlyAccessKeyStore,
  orderlyTradingKeyStore,
  privateKeyStore,
  seedPhraseStore,
} from './secureStores';

type Deletable = Pick<SecureEntry<unknown, never>, 'delete' | 'getRevision'>;

const stores: Deletable[] = [
  privateKeyStore,
  seedPhraseStore,
  keptKeysStore,
  orderlyAccessKeyStore,
  orderlyTradingKeyStore,
  legacySecureKeyStore,
  // Its refresh token, whether or not a user is still known.
  { delete: () => identityProvider.signOut(), getRevision: () => identityProvider.countSignIns() },
];

/** Stands in the key-value store from the moment of logging out until every secret is gone. */
const UNFINISHED_KEY = 'roziv/unfinished_cleanup';
const ATTEMPTS = 3;
const PAUSE = 1000;

/** Deletes every secret of the user. Fails if one of them could not be deleted, after all have been tried. */
export async function cleanupAllSecureStores(): Promise<void> {
  const outcomes = await Promise.allSettled(stores.map(deleteStubbornly));
  const failure = outcomes.find((outcome) => outcome.status === 'rejected');
  if (failure) throw failure.reason;
}

/** Whoever signs in while a deletion is tried again keeps the secret that the sign-in stored. */
async function deleteStubbornly(store: Deletable): Promise<void> {
  const revision = store.getRevision();
  for (let attempt = 1; store.getRevision() === revision; attempt++) {
    try {
      return await store.delete();
    } catch (error) {
      if (attempt === ATTEMPTS) throw error;
      await sleep(PAUSE);
    }
  }
}

function markUnfinished(isUnfinished: boolean): void {
  try {
    if (isUnfinished) MMKVSyncStorage.setItem(UNFINISHED_KEY, 'true');
    else MMKVSyncStorage.removeItem(UNFINISHED_KEY);
  } catch {
    // A full device refuses the mark. The secrets go all the same.
  }
}

/** Logging out: never fails, and remembers what it could not finish. */
export async function forgetSecrets(): Promise<void> {
  markUnfinished(true);
  try {
    await cleanupAllSecureStores();
    markUnfinished(false);
  } catch {
    // The secure store's own message could name what it holds.
    ErrorReporter.reportException(new Error('Secrets were left behind at log-out'));
  }
}

/** At a start without a session: deletes what an earlier log-out left behind. */
export async function forgetLeftoverSecrets(): Promise<void> {
  if (MMKVSyncStorage.getItem(UNFINISHED_KEY)) await forgetSecrets();
}

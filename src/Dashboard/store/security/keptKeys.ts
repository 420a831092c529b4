import { authenticationActions } from 'src/Authentication/store/authenticationSlice';
import type { DerivedKeyPair } from 'src/shared/chain/keys';
import { whileKeysChange } from 'src/shared/secure/keyChanges';
import { keptKeysStore, privateKeyStore, seedPhraseStore } from 'src/shared/secure/secureStores';
import type { WalletStore } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { watchSession } from 'src/shared/store/session/watchSession';
import { nowInSeconds } from 'src/utils/nowInSeconds';
import { oneAtATime } from 'src/utils/oneAtATime';
import { hasAccessKey } from './accessKeys';
import { editMethods, type AuthenticationMethod } from './securityApi';
import { securityActions } from './securitySlice';

/**
 * The chain swaps the account's key in one step, and the phone can't follow in the same step. So a new key is kept in the
 * secure store before it is sent, and stays there until it is the device's own: wherever the app is cut off, the next
 * start finds the key that opens the account.
 */
interface KeptKey extends DerivedKeyPair {
  accountId: string;
  /** Until when a transaction that adds the key may still run; 0 when all of them were refused. */
  openUntil: number;
}

/** The chain takes a signed transaction for about a day. */
const TRANSACTION_LIFETIME = 36 * 3600_000;

const inOrder = oneAtATime();

/** All that reads and writes kept keys runs here, one after another, and the key check waits for it. */
export const withKeptKeys = <Result>(work: () => Promise<Result>) => whileKeysChange(() => inOrder(work));

const readAll = async (): Promise<KeptKey[]> => JSON.parse((await keptKeysStore.get()) ?? '[]');

async function readOwn({ getState }: WalletStore): Promise<KeptKey[]> {
  const accountId = getAccountId(getState());
  return (await readAll()).filter((kept) => kept.accountId === accountId);
}

/** Adds a key that is about to be sent to those kept before. Gives what notes that the chain has refused this attempt. */
export async function keepKey(store: WalletStore, accountId: string, key: DerivedKeyPair) {
  const session = watchSession(store);
  const before = await readAll();
  const earlier = before.find(({ publicKey }) => publicKey === key.publicKey);
  const write = async (openUntil: number) => {
    session.ensureCurrent();
    const others = before.filter((kept) => kept !== earlier);
    await keptKeysStore.set(JSON.stringify([...others, { ...key, accountId, openUntil }]));
  };
  await write(Date.now() + TRANSACTION_LIFETIME);
  // An earlier attempt with the same key may still run.
  return () => write(earlier?.openUntil ?? 0);
}

/** Whether a kept key may be, or may yet become, the account's. */
export const hasOpenKey = async (store: WalletStore) =>
  (await readOwn(store)).some(({ openUntil }) => openUntil > Date.now());

/** Makes a key that the account has the device's own. Cut off at any step, it can be run again. */
export async function adoptKey(store: WalletStore, { secretKey, seedPhrase, publicKey }: DerivedKeyPair) {
  const session = watchSession(store);
  await privateKeyStore.set(secretKey);
  session.ensureCurrent();
  await seedPhraseStore.set(seedPhrase);
  session.ensureCurrent();
  store.dispatch(securityActions.phraseReplaced(publicKey));
  // As after a sign-in with this phrase, the key check logs out whoever loses it: the signing service would add it again.
  store.dispatch(authenticationActions.authenticatedWithKey());
  store.dispatch(saveNow());
  store.dispatch(editMethods(withoutOriginal));
  // A kept key that is left behind is only adopted once more.
  await keptKeysStore.delete().catch(() => undefined);
}

function withoutOriginal(list: AuthenticationMethod[]): AuthenticationMethod[] {
  const original = list.find((method) => method.type === 'seed_phrase' && method.original);
  const now = nowInSeconds();
  return list.map((method) =>
    method === original ? { ...method, original: false, created_at: now, last_used_at: now } : method,
  );
}

/** Adopts the kept key that the account has, and gives its public key. Fails when that can't be told or done. */
export async function adoptKeptKey(
  store: WalletStore,
  accountKeys: string[] = [],
): Promise<string | undefined> {
  const session = watchSession(store);
  for (const kept of await readOwn(store)) {
    const isOnAccount =
      accountKeys.includes(kept.publicKey) ||
      kept.secretKey === (await privateKeyStore.get()) ||
      (await store.dispatch(hasAccessKey(kept.publicKey)).unwrap());
    if (!isOnAccount) continue;
    session.ensureCurrent();
    await adoptKey(store, kept);
    return kept.publicKey;
  }
  return undefined;
}

/** Finishes a replacement that was cut off, if the chain has carried it out. `accountKeys` are known to be on the account. */
export const settleKeptKeys = (store: WalletStore, accountKeys?: string[]) =>
  withKeptKeys(() => adoptKeptKey(store, accountKeys));

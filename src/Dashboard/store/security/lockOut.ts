import { createChannel } from 'platform/control/createChannel';
import { getPrivateKey, getSeedPhrase } from 'src/shared/chain/account';
import { getAccessKeys } from 'src/shared/chain/getAccessKeys';
import { LAG_OF_NODES } from 'src/shared/chain/patience';
import { keysSettled, whileKeysChange } from 'src/shared/secure/keyChanges';
import { privateKeyStore } from 'src/shared/secure/secureStores';
import { clearState } from 'src/shared/store/clearState';
import type { AppDispatch, WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { sleep } from 'src/utils/sleep';
import { hasAccessKey } from './accessKeys';
import { settleKeptKeys } from './keptKeys';

/** The device key, once no work is under way that moves it. */
export const readSettledKey = () => keysSettled().then(getPrivateKey);

/**
 * Sees to it that this phone has a key of the account: where the device key is lost, a kept phrase gives it anew. False when
 * nothing here opens the account any more. Fails, and changes nothing, when the secure store or the chain gives no answer.
 */
export async function ensureDeviceKey(store: WalletStore): Promise<boolean> {
  const session = watchSession(store);
  const key = await readSettledKey();
  const accountKeys = await store.dispatch(getAccessKeys()).unwrap();
  const hasKey = (publicKey: string) => store.dispatch(hasAccessKey(publicKey)).unwrap();
  // The list is that of the last final block, which lacks a key that was added a moment ago. So may the node that answers.
  const opensAccount = async (candidate: string) =>
    accountKeys.includes(candidate) ||
    (await hasKey(candidate)) ||
    sleep(LAG_OF_NODES).then(() => hasKey(candidate));
  const { KeyPair, deriveKeyPair } = await import('src/shared/chain/keys');
  const publicKey = key && KeyPair.fromPrivateKey(key).publicKey;
  if (publicKey && (await opensAccount(publicKey))) return true;

  // A replacement of the phrase may have been cut off after the chain had carried it out.
  await settleKeptKeys(store, accountKeys);
  const phrase = await getSeedPhrase();
  const derived = phrase ? await deriveKeyPair(phrase) : undefined;
  const isPhraseGood =
    derived !== undefined && derived.publicKey !== publicKey && (await opensAccount(derived.publicKey));

  // What was found out about another key or another session says nothing about these.
  if ((await readSettledKey()) !== key || !session.isCurrent()) return true;
  if (isPhraseGood) await whileKeysChange(() => privateKeyStore.set(derived.secretKey));
  return isPhraseGood;
}

const lockOuts = createChannel<void>();

/** Hears of users who were logged out because of a lost key, and have to be told. */
export const onLockedOut = lockOuts.subscribe;

export async function logOutLockedOut(dispatch: AppDispatch): Promise<void> {
  const isCleared = clearState(dispatch);
  lockOuts.send();
  await isCleared;
}

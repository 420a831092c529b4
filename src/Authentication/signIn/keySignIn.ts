import { authenticationApi, type AuthenticationAnswer } from 'src/shared/api/authenticationApi';
import { getNetworkString } from 'src/shared/chain/network';
import { ErrorReporter } from 'src/shared/errorReporter';
import { seedPhraseStore } from 'src/shared/secure/secureStores';
import type { WalletStore } from 'src/shared/store/hooks';
import { sleep } from 'src/utils/sleep';
import { authenticationActions } from '../store';
import { runSignIn, withStoredKey } from './coordinator';

// The cryptography waits until somebody signs in.
const loadKeys = () => import('src/shared/chain/keys');

async function authenticate(store: WalletStore, keyText: string): Promise<AuthenticationAnswer> {
  const { KeyPair, createKeyProof } = await loadKeys();
  // This form of the key has its prefix: the chain's client signs with no other.
  const { privateKey } = KeyPair.fromPrivateKey(keyText);
  return withStoredKey(store, privateKey, () => {
    store.dispatch(authenticationActions.authenticatedWithKey());
    const request = { ...createKeyProof(privateKey), network: getNetworkString(store.getState()) };
    return store.dispatch(authenticationApi.endpoints.authenticate.initiate(request)).unwrap();
  });
}

/** False when the sign-in may not start. Fails when it is refused, and then leaves no key behind. */
export const signInWithKey = (store: WalletStore, privateKey: string): Promise<boolean> =>
  runSignIn(store, () => authenticate(store, privateKey));

/**
 * The same with a secret phrase, which is kept as the account's backup: before the server is asked, so that no
 * session opens without it, or only once the server has accepted it.
 */
export const signInWithPhrase = (
  store: WalletStore,
  phrase: string,
  { keep }: { keep: 'before' | 'after' },
): Promise<boolean> =>
  runSignIn(store, async () => {
    // Lets the screen show that it is at work before the derivation takes the processor.
    await sleep(0);
    const { deriveKeyPair, normalizePhrase } = await loadKeys();
    const keepPhrase = () => seedPhraseStore.set(normalizePhrase(phrase));
    try {
      if (keep === 'before') await keepPhrase().catch(failForLostPhrase);
      await authenticate(store, (await deriveKeyPair(phrase)).secretKey);
    } catch (error) {
      await seedPhraseStore.delete().catch(() => undefined);
      throw error;
    }
    // The session is open and keeps its key, whatever becomes of the phrase.
    if (keep === 'after') await keepPhrase().catch(failForLostPhrase).catch(ErrorReporter.reportException);
  });

/** Leaves out the store's own words, which could name what it was given. */
function failForLostPhrase(): never {
  throw new Error('The secret phrase could not be stored on this phone');
}

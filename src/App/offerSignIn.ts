/*
 * Offers a signIn control that derives a key pair from a phrase, stores both secrets, marks the
 * user as authenticated with a key and then sends a proof of that key to the server.
 */
import type { Persistor } from 'redux-persist';
import { offerControl } from 'platform/control';
import { authenticationActions } from 'src/Authentication/store/authenticationSlice';
import { authenticationApi } from 'src/shared/api/authenticationApi';
import { getNetworkString } from 'src/shared/chain/network';
import { privateKeyStore, seedPhraseStore } from 'src/shared/secure/secureStores';
import type { useAppStore } from 'src/shared/store/hooks';

/** Lets the tools of internal builds open a session, with the proof that the sign-in screens give too. */
export function offerSignIn(store: ReturnType<typeof useAppStore>, persistor: Persistor): void {
  offerControl({
    async signIn(phrase) {
      const { createKeyProof, deriveKeyPair } = await import('src/shared/chain/keys');
      const { secretKey } = await deriveKeyPair(phrase);
      await privateKeyStore.set(secretKey);
      await seedPhraseStore.set(phrase);
      store.dispatch(authenticationActions.authenticatedWithKey());
      const request = { ...createKeyProof(secretKey), network: getNetworkString(store.getState()) };
      // The dispatched request resolves even when it fails, so its error has to be thrown for the
      // caller to notice.
      const { error } = await store.dispatch(authenticationApi.endpoints.authenticate.initiate(request));
      if (error) throw new Error(`The sign-in failed: ${JSON.stringify(error)}`);
      // Writes out what is still waiting to be saved, so a restart right after signIn finds the
      // session.
      await persistor.flush();
    },
  });
}

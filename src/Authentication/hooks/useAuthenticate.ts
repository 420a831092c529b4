import { useCallback } from 'react';
import { authenticationApi, type AuthenticationAnswer } from 'src/shared/api/authenticationApi';
import { getNetworkString } from 'src/shared/chain/network';
import { privateKeyStore } from 'src/shared/secure/secureStores';
import { useAppStore } from 'src/shared/store/hooks';
import { authenticationActions } from '../store/authenticationSlice';

/** Signs in with a private key. The caller deletes the stored key when this fails. */
export function useAuthenticate(): (privateKey: string) => Promise<AuthenticationAnswer> {
  const store = useAppStore();

  return useCallback(
    async (privateKey) => {
      const { createKeyProof } = await import('src/shared/chain/keys');
      const proof = createKeyProof(privateKey);
      await privateKeyStore.set(privateKey);
      store.dispatch(authenticationActions.authenticatedWithKey());
      const network = getNetworkString(store.getState());
      return store
        .dispatch(authenticationApi.endpoints.authenticate.initiate({ ...proof, network }))
        .unwrap();
    },
    [store],
  );
}

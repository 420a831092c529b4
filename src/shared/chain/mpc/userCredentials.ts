import type { WalletStore } from 'src/shared/store/hooks';
import type { KeyPair } from '../keys';
import { getMpcSalt } from '../network';
import { mpcApi } from './mpcApi';
import { createProofs } from './payloads';

/** The public half of the recovery key that the signing service holds for the owner of a claimed token. */
export async function getUserCredentials(
  store: WalletStore,
  token: string,
  keyPair: KeyPair,
): Promise<string> {
  try {
    const request = mpcApi.endpoints.userCredentials.initiate({
      oidc_token: token,
      frp_signature: createProofs(getMpcSalt(store.getState()), token, keyPair).userCredentials(),
      frp_public_key: keyPair.publicKey,
    });
    return (await store.dispatch(request).unwrap()).recovery_pk;
  } catch {
    throw new Error('Unable to get user credential');
  }
}

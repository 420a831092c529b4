import { identityProvider } from 'platform/identityProvider';
import { analytics } from 'src/shared/analytics/analytics';
import { socialLoginEvent } from 'src/shared/analytics/loginEvents';
import type { KeyPair } from 'src/shared/chain/keys';
import { getDeviceKeyPair } from 'src/shared/chain/mpc/deviceKey';
import { mpcApi } from 'src/shared/chain/mpc/mpcApi';
import { createProofs, hashToken, verifyMpcSignature } from 'src/shared/chain/mpc/payloads';
import { getMpcPublicKey, getMpcSalt } from 'src/shared/chain/network';
import type { WalletStore } from 'src/shared/store/hooks';
import { authenticationActions, getClaimedOidcTokenMeta } from '../store';

export const noFirebaseAuthSessionErrorMessage = 'User is not signed in';

const CLAIMED_WITH_ANOTHER_KEY = ' already claimed with another key';

/** The user's identity token; a fresh one when the last was claimed for another key than this device's. */
export async function getOidcToken({ getState }: WalletStore): Promise<string> {
  const user = identityProvider.getCurrentUser();
  if (!user) throw new Error(noFirebaseAuthSessionErrorMessage);
  const token = await user.getIdToken();
  const claimed = getClaimedOidcTokenMeta(getState());
  if (claimed?.hash !== hashToken(token)) return token;
  const keyPair = await getDeviceKeyPair();
  return keyPair?.publicKey === claimed.publicKey ? token : user.getIdToken(true);
}

export interface ClaimOptions {
  /** Whether the companion app is installed; reported with the claim when given. */
  hasVaz?: boolean;
}

/**
 * Ties an identity token to a device key at the signing service, unless that is done. Gives the token that was
 * claimed, which is another one when the given token belonged to another key: only that one can be used further.
 */
export async function claimIfNeeded(
  store: WalletStore,
  token: string,
  keyPair: KeyPair,
  options: ClaimOptions = {},
): Promise<string> {
  try {
    return await claim(store, token, keyPair, options);
  } catch (error) {
    if (!String((error as { msg?: unknown } | undefined)?.msg).includes(CLAIMED_WITH_ANOTHER_KEY))
      throw error;
    const freshToken = await identityProvider.getCurrentUser()?.getIdToken(true);
    const deviceKeyPair = await getDeviceKeyPair();
    if (!freshToken || !deviceKeyPair) throw error;
    return claim(store, freshToken, deviceKeyPair, options);
  }
}

async function claim(
  store: WalletStore,
  token: string,
  keyPair: KeyPair,
  { hasVaz }: ClaimOptions,
): Promise<string> {
  const { publicKey } = keyPair;
  const hash = hashToken(token);
  const claimed = getClaimedOidcTokenMeta(store.getState());
  if (claimed?.publicKey === publicKey && claimed.hash === hash) return token;

  const salt = getMpcSalt(store.getState());
  const proof = createProofs(salt, token, keyPair).claim();
  const request = { oidc_token_hash: hash, frp_signature: proof, frp_public_key: publicKey };
  const { mpc_signature } = await store.dispatch(mpcApi.endpoints.claimOidc.initiate(request)).unwrap();
  if (!verifyMpcSignature(mpc_signature, proof, { publicKey: getMpcPublicKey(store.getState()), salt })) {
    throw new Error('MPC Signature is not valid');
  }
  if (hasVaz !== undefined) analytics.trackEvent(socialLoginEvent.OIDC_TOKEN_CLAIMED, { hasVaz });
  store.dispatch(authenticationActions.updateClaimedOidcTokenMeta({ tokenHash: hash, publicKey }));
  return token;
}

import { hex } from '@scure/base';
import { serialize } from 'borsh';
import {
  PublicKey,
  SCHEMA,
  Signature,
  actions,
  base64Encode,
  buildDelegateAction,
  encodeSignedDelegate,
  type Action,
  type SignedDelegate,
} from 'near-api-js';
import { getNextNonce } from 'src/shared/relayer/delegateActions';
import type { WalletStore } from 'src/shared/store/hooks';
import type { KeyPair } from '../keys';
import { getMpcSalt, type Network } from '../network';
import { ReadingProvider } from '../ReadingProvider';
import { mpcApi } from './mpcApi';
import { createProofs } from './payloads';

/** The largest number of the field: what the signing service signs never expires by height. */
export const maxBlockHeight = 2n ** 64n - 1n;

export interface SignRequest {
  /** A token that has been claimed for the device key. */
  token: string;
  keyPair: KeyPair;
  accountId: string;
  network: Pick<Network, 'nodeUrl' | 'headers'>;
  /** The recovery key that the signing service holds. */
  signerPublicKey: string;
  actions: Action[];
  /** A new account's key has no nonce to read yet. */
  isNewAccount?: boolean;
}

/** Makes the device's key a full-access key of the account. */
export const addKeyAction = ({ publicKey }: KeyPair): Action =>
  actions.addFullAccessKey(PublicKey.fromString(publicKey));

/** Has the signing service sign what the account does with itself. Gives it in Borsh and base64. */
export async function sign(
  store: WalletStore,
  {
    token,
    keyPair,
    accountId,
    network,
    signerPublicKey,
    actions: signedActions,
    isNewAccount = false,
  }: SignRequest,
): Promise<string> {
  const provider = new ReadingProvider(network, { retries: 1 });
  const publicKey = PublicKey.fromString(signerPublicKey);
  const delegateAction = buildDelegateAction({
    senderId: accountId,
    receiverId: accountId,
    actions: signedActions,
    nonce: isNewAccount ? 0n : await getNextNonce(provider, accountId, signerPublicKey),
    maxBlockHeight,
    publicKey,
  });

  const encoded = serialize(SCHEMA.DelegateAction, delegateAction);
  const proofs = createProofs(getMpcSalt(store.getState()), token, keyPair);
  const { signature } = await store
    .dispatch(
      mpcApi.endpoints.sign.initiate({
        delegate_action: base64Encode(encoded),
        oidc_token: token,
        frp_signature: proofs.signRequest(encoded),
        user_credentials_frp_signature: proofs.userCredentials(),
        frp_public_key: keyPair.publicKey,
      }),
    )
    .unwrap();
  const signed: SignedDelegate = {
    delegateAction,
    signature: new Signature({ keyType: publicKey.keyType, data: hex.decode(signature) }),
  };
  return base64Encode(encodeSignedDelegate(signed));
}

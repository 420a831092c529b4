import {
  KeyPairSigner,
  PublicKey,
  actions,
  base64Encode,
  buildDelegateAction,
  encodeSignedDelegate,
  type KeyPairString,
} from 'near-api-js';
import { getNextNonce } from 'src/shared/relayer/delegateActions';
import type { NetworkConfig } from '../network';
import { ReadingProvider } from '../ReadingProvider';
import { maxBlockHeight } from './sign';

interface KeyAddition {
  accountId: string;
  network: NetworkConfig;
  /** Signs. */
  privateKey: string;
  /** Gets full access. */
  addedKey: string;
}

/** What the wallet server relays to give an account one more key, in Borsh and base64. */
export async function signKeyAddition({
  accountId,
  network,
  privateKey,
  addedKey,
}: KeyAddition): Promise<string> {
  const signer = KeyPairSigner.fromSecretKey(privateKey as KeyPairString);
  const publicKey = await signer.getPublicKey();
  const provider = new ReadingProvider(network, { retries: 1 });
  const { signedDelegate } = await signer.signDelegateAction(
    buildDelegateAction({
      senderId: accountId,
      receiverId: accountId,
      actions: [actions.addFullAccessKey(PublicKey.fromString(addedKey))],
      nonce: (await getNextNonce(provider, accountId, publicKey.toString())) + 1n,
      maxBlockHeight,
      publicKey,
    }),
  );
  return base64Encode(encodeSignedDelegate(signedDelegate));
}

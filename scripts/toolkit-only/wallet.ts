/*
 * Derives a NEAR key from a recovery phrase and signs a token transfer with it as a delegate
 * action, without sending anything.
 */
import { base58 } from '@scure/base';
import { mnemonicToSeedSync } from '@scure/bip39';
import { HDKey } from 'micro-key-producer/slip10.js';
import { KeyPairSigner, actions, buildDelegateAction, KeyPair } from 'near-api-js';

export function keyFromPhrase(phrase: string) {
  // Ed25519 derivation allows hardened steps only, hence the mark after every number.
  const node = HDKey.fromMasterSeed(mnemonicToSeedSync(phrase)).derive("m/44'/397'/0'");
  // NEAR's secret format is 32 private bytes followed by 32 public ones.
  const secret = new Uint8Array([...node.privateKey, ...node.publicKeyRaw]);
  return KeyPair.fromString(`ed25519:${base58.encode(secret)}`);
}

export async function signTransfer(key: KeyPair, amount: string) {
  const transfer = actions.functionCall(
    'ft_transfer',
    { receiver_id: 'bob.near', amount },
    14n * 10n ** 12n,
    1n,
  );
  const delegate = buildDelegateAction({
    senderId: 'alice.near',
    receiverId: 'token.near',
    actions: [transfer],
    nonce: 1n,
    maxBlockHeight: 1000n,
    publicKey: key.getPublicKey(),
  });
  return new KeyPairSigner(key).signDelegateAction(delegate);
}

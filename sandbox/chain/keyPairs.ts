import { pbkdf2Sync } from 'node:crypto';
import { HDKey } from 'micro-key-producer/slip10.js';
import { baseEncode, KeyPairEd25519 } from 'near-api-js';

/** Node's own function: the one of the phrase library takes half a second here. */
const seedOf = (phrase: string): Uint8Array =>
  pbkdf2Sync(phrase.normalize('NFKD'), 'mnemonic', 2048, 64, 'sha512');

/** The key that wallets derive from a secret phrase. */
export function keyFromPhrase(phrase: string): KeyPairEd25519 {
  const { privateKey, publicKeyRaw } = HDKey.fromMasterSeed(seedOf(phrase)).derive("m/44'/397'/0'");
  return new KeyPairEd25519(baseEncode(new Uint8Array([...privateKey, ...publicKeyRaw])));
}

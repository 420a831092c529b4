import { ed25519 } from '@noble/curves/ed25519.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { base58, base64 } from '@scure/base';

/** Gives the bundle's hash, or fails when the signature over its bytes is not the key owner's. */
export function verifyBundle(bundle: Uint8Array, signature: string, publicKey: string): string {
  if (!ed25519.verify(base64.decode(signature), bundle, base58.decode(publicKey))) {
    throw new Error('The update is not signed by its maker');
  }
  return bytesToHex(sha256(bundle));
}

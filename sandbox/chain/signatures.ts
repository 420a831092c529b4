import { createHash } from 'node:crypto';
import { baseEncode, PublicKey, type Signature } from 'near-api-js';

export const sha256 = (data: Uint8Array | string): Uint8Array => createHash('sha256').update(data).digest();

/** Hashes and ids as nodes write them. */
export const hashText = (data: Uint8Array | string): string => baseEncode(sha256(data));

/** Keys come out of Borsh as plain records, and from the NEAR client as objects of its own. */
export const keyText = (key: PublicKey): string => PublicKey.from(key).toString();

/** What chains sign is the hash of a message. */
export function isSignedBy(key: PublicKey, message: Uint8Array, signature: Signature): boolean {
  const { data } = signature.ed25519Signature ?? signature.secp256k1Signature ?? { data: [] };
  try {
    return PublicKey.from(key).verify(sha256(message), Uint8Array.from(data));
  } catch {
    // A signature of another kind than the key.
    return false;
  }
}

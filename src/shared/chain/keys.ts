import { ed25519 } from '@noble/curves/ed25519.js';
import { base58 } from '@scure/base';
import { mnemonicToSeed } from '@scure/bip39';
import { HDKey } from 'micro-key-producer/slip10.js';

const PREFIX = 'ed25519:';
const DERIVATION_PATH = "m/44'/397'/0'";
const SEED_LENGTH = 32;

export interface DerivedKeyPair {
  /** The phrase as it was passed in. */
  seedPhrase: string;
  secretKey: string;
  publicKey: string;
}

export const normalizePhrase = (phrase: string) => phrase.trim().toLowerCase().split(/\s+/).join(' ');

/** The key pair of a secret phrase, whatever its capitals and spaces. */
export async function deriveKeyPair(seedPhrase: string): Promise<DerivedKeyPair> {
  const root = HDKey.fromMasterSeed(await mnemonicToSeed(normalizePhrase(seedPhrase)));
  const seed = root.derive(DERIVATION_PATH).privateKey;
  const publicKey = ed25519.getPublicKey(seed);
  const secretKey = new Uint8Array([...seed, ...publicKey]);
  return { seedPhrase, secretKey: toKeyText(secretKey), publicKey: toKeyText(publicKey) };
}

const toKeyText = (bytes: Uint8Array) => `${PREFIX}${base58.encode(bytes)}`;

/** The 32 bytes from which a private key text was made. Fails on a text that is no private key. */
function getSeed(privateKey: string): Uint8Array {
  const bytes = base58.decode(privateKey.replace(PREFIX, ''));
  if (bytes.length !== 2 * SEED_LENGTH) throw new Error('Not a private key');
  return bytes.subarray(0, SEED_LENGTH);
}

export interface KeyProof {
  public_key: string;
  signature: string;
}

/** Proves to the server that this device holds a private key: the key signs the text of its own public key. */
export function createKeyProof(privateKey: string): KeyProof {
  const seed = getSeed(privateKey);
  const public_key = toKeyText(ed25519.getPublicKey(seed));
  const signature = ed25519.sign(new TextEncoder().encode(public_key), seed);
  return { public_key, signature: base58.encode(signature) };
}

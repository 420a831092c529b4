import { ed25519 } from '@noble/curves/ed25519.js';
import { base58 } from '@scure/base';
import { mnemonicToSeed } from '@scure/bip39';
import { HDKey } from 'micro-key-producer/slip10.js';
import { random } from 'platform/random';

const PREFIX = 'ed25519:';
const DERIVATION_PATH = "m/44'/397'/0'";
const SEED_LENGTH = 32;

// The first signature has to wait for a table. This small one takes a phone a quarter of the time that the package's own
// would; that each signature then takes longer doesn't matter, as there are few.
ed25519.Point.BASE.precompute(3);

/** An ed25519 key pair with its two texts: "ed25519:" and the key in base58. */
export class KeyPair {
  readonly publicKeyBytes: Uint8Array;
  readonly publicKey: string;
  readonly privateKey: string;

  constructor(private readonly seed: Uint8Array) {
    this.publicKeyBytes = ed25519.getPublicKey(seed);
    this.publicKey = toKeyText(this.publicKeyBytes);
    this.privateKey = toKeyText(new Uint8Array([...seed, ...this.publicKeyBytes]));
  }

  static random(): KeyPair {
    return new KeyPair(random.bytes(SEED_LENGTH));
  }

  /** Fails on a text that is no private key. */
  static fromPrivateKey(privateKey: string): KeyPair {
    const bytes = getKeyBytes(privateKey);
    if (bytes.length !== 2 * SEED_LENGTH) throw new Error('Not a private key');
    return new KeyPair(bytes.slice(0, SEED_LENGTH));
  }

  sign(bytes: Uint8Array): Uint8Array {
    return ed25519.sign(bytes, this.seed);
  }
}

const toKeyText = (bytes: Uint8Array) => `${PREFIX}${base58.encode(bytes)}`;

/** The bytes of a key's text. */
export const getKeyBytes = (key: string): Uint8Array => base58.decode(key.replace(PREFIX, ''));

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
  const { privateKey: secretKey, publicKey } = new KeyPair(root.derive(DERIVATION_PATH).privateKey);
  return { seedPhrase, secretKey, publicKey };
}

export interface KeyProof {
  public_key: string;
  signature: string;
}

/** Proves to the server that this device holds a private key: the key signs the text of its own public key. */
export function createKeyProof(privateKey: string): KeyProof {
  const keyPair = KeyPair.fromPrivateKey(privateKey);
  const signature = keyPair.sign(new TextEncoder().encode(keyPair.publicKey));
  return { public_key: keyPair.publicKey, signature: base58.encode(signature) };
}

import { ed25519 } from '@noble/curves/ed25519.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { base58, hex } from '@scure/base';
import { getKeyBytes, type KeyPair } from '../keys';

/** Each kind of signed message begins with the service's salt plus its own number. */
const MessageKind = { CLAIM: 0, CLAIM_ANSWER: 1, USER_CREDENTIALS: 2, SIGN: 3 } as const;

const u32 = (value: number) => {
  const bytes = new Uint8Array(4);
  new DataView(bytes.buffer).setUint32(0, value, true);
  return bytes;
};

const utf8 = (text: string) => new TextEncoder().encode(text);
const stringBytes = (text: string) => [...u32(utf8(text).length), ...utf8(text)];
/** 0 stands for an ed25519 key. */
const keyBytes = ({ publicKeyBytes }: KeyPair) => [0, ...publicKeyBytes];

const sign = (keypair: KeyPair, ...parts: Iterable<number>[]) =>
  hex.encode(keypair.sign(sha256(Uint8Array.from(parts.flatMap((part) => [...part])))));

export const hashToken = (token: string): string => hex.encode(sha256(utf8(token)));

interface TokenProof {
  salt: number;
  oidcToken: string;
  keypair: KeyPair;
}

/** Proves to the signing service that this device's key asks in the name of an identity token. */
export const getUserCredentialsFrpSignature = ({
  salt,
  oidcToken,
  shouldHashToken,
  keypair,
}: TokenProof & { shouldHashToken: boolean }): string =>
  sign(
    keypair,
    u32(salt),
    shouldHashToken ? sha256(utf8(oidcToken)) : stringBytes(oidcToken),
    keyBytes(keypair),
  );

/** Proves that this device's key asks for the signature of one delegate action, which is given in Borsh. */
export const getSignRequestFrpSignature = ({
  salt,
  oidcToken,
  keypair,
  delegateAction,
}: TokenProof & { delegateAction: Uint8Array }): string =>
  sign(keypair, u32(salt), delegateAction, stringBytes(oidcToken), keyBytes(keypair));

/** The three proofs of one user, in the order in which a sign-in needs them. */
export const createProofs = (mpcSalt: number, oidcToken: string, keypair: KeyPair) => ({
  claim: () =>
    getUserCredentialsFrpSignature({
      salt: mpcSalt + MessageKind.CLAIM,
      oidcToken,
      shouldHashToken: true,
      keypair,
    }),
  userCredentials: () =>
    getUserCredentialsFrpSignature({
      salt: mpcSalt + MessageKind.USER_CREDENTIALS,
      oidcToken,
      shouldHashToken: false,
      keypair,
    }),
  signRequest: (delegateAction: Uint8Array) =>
    getSignRequestFrpSignature({ salt: mpcSalt + MessageKind.SIGN, oidcToken, keypair, delegateAction }),
});

/** Whether the service itself has answered a claim. */
export function verifyMpcSignature(
  mpcSignature: string,
  claimProof: string,
  { publicKey, salt }: { publicKey: string; salt: number },
): boolean {
  try {
    const message = sha256(
      Uint8Array.from([...u32(salt + MessageKind.CLAIM_ANSWER), ...hex.decode(claimProof)]),
    );
    return ed25519.verify(hex.decode(mpcSignature), message, getKeyBytes(publicKey));
  } catch {
    // Not even a signature.
    return false;
  }
}

/** The key that an implicit account's id spells. */
export const publicKeyFromAddress = (address: string): string =>
  `ed25519:${base58.encode(hex.decode(address))}`;
export const addressFromPublicKey = (publicKey: string): string => hex.encode(getKeyBytes(publicKey));

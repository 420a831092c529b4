/*
 * Signs for people who prove who they are with an identity token and a device key. A device first
 * claims the hash of a token with its key, then shows the token itself to learn the public
 * recovery key or to have a delegate action signed. claims ties these steps together: only the key
 * that claimed a token can use it. Each request carries a signature by the device, which
 * checkProof verifies before the request has any effect.
 */
import { deserialize } from 'borsh';
import {
  baseEncode,
  encodeDelegateAction,
  KeyPairEd25519,
  PublicKey,
  SCHEMA,
  type DelegateAction,
} from 'near-api-js';
import type {
  ClaimOidcRequest,
  SignRequest,
  UserCredentialsRequest,
} from '../../src/shared/chain/mpc/mpcApi';
import { sha256 } from '../chain/signatures';
import { identityOf } from '../identity/identities';
import { endpoint, fields, Refusal } from '../server/endpoint';
import type { Service } from '../server/service';
import { worldState, type World } from '../world/World';
import { SALT, serviceKey } from './settings';

/** Device keys by the hashes of the identity tokens that they have claimed. */
const claims = worldState(() => new Map<string, string>());

const u32 = (value: number) => {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32LE(value);
  return bytes;
};
/**
 * As Borsh writes a string: its length in bytes, not characters, then the UTF-8 bytes, so 'é'
 * begins with a length of 2.
 */
const text = (value: string) => Buffer.concat([u32(Buffer.byteLength(value)), Buffer.from(value)]);

/** The device signs the hash of a message that ends with its own public key. */
function checkProof(signature: string, publicKey: string, ...message: Uint8Array[]): void {
  const key = PublicKey.fromString(publicKey);
  const signed = sha256(Buffer.concat([...message, Buffer.from([0]), key.data]));
  if (!key.verify(signed, Buffer.from(signature, 'hex'))) throw new Refusal(400, 'invalid_signature');
}

/** The key that recovers the accounts of one person. Nobody but this service has it. */
export const recoveryKeyOf = (uid: string) =>
  new KeyPairEd25519(baseEncode(sha256(`Recovery key of ${uid}`)));

function credentialsOf(world: World, token: string, signature: string, publicKey: string) {
  // The offset from SALT differs for each kind of message, 0 to claim, 2 here and 3 to sign, so a
  // signature made for one step fails in another.
  checkProof(signature, publicKey, u32(SALT + 2), text(token));
  const identity = identityOf(world, token);
  // Claims are stored under the hash as it was sent, and this lookup uses lowercase hex, so the
  // claim must have come in that spelling.
  if (claims(world).get(Buffer.from(sha256(token)).toString('hex')) !== publicKey) {
    throw new Refusal(400, 'not_claimed', 'The token has not been claimed with this key');
  }
  return recoveryKeyOf(identity.uid);
}

const CREDENTIALS = ['oidc_token', 'frp_signature', 'frp_public_key'] as const;

/** Signs for people without a key of their own, on proof of who they are. */
export const signingService: Service = {
  base: '/mpc/',
  format: { answer: ({ data }) => data, refusal: ({ message }) => ({ msg: message }) },
  endpoints: [
    endpoint('POST claim_oidc', ({ world, body }) => {
      const request = fields<ClaimOidcRequest>(body, 'oidc_token_hash', 'frp_signature', 'frp_public_key');
      const { oidc_token_hash: hash, frp_signature, frp_public_key } = request;
      checkProof(frp_signature, frp_public_key, u32(SALT), Buffer.from(hash, 'hex'));
      // A repeated claim with the same key goes through and is answered again; a claim with
      // another key is refused and leaves the first in place.
      const owner = claims(world).get(hash) ?? frp_public_key;
      if (owner !== frp_public_key) {
        throw new Refusal(400, 'claimed', `OIDC token ${hash} already claimed with another key`);
      }
      claims(world).set(hash, owner);
      // The answer signs the device's own signature, which ties it to this request.
      const answer = sha256(Buffer.concat([u32(SALT + 1), Buffer.from(frp_signature, 'hex')]));
      return { mpc_signature: Buffer.from(serviceKey.sign(answer).signature).toString('hex') };
    }),

    endpoint('POST user_credentials', ({ world, body }) => {
      const { oidc_token, frp_signature, frp_public_key } = fields<UserCredentialsRequest>(
        body,
        ...CREDENTIALS,
      );
      const key = credentialsOf(world, oidc_token, frp_signature, frp_public_key);
      return { recovery_pk: key.getPublicKey().toString() };
    }),

    endpoint('POST sign', ({ world, body }) => {
      const request = fields<SignRequest>(
        body,
        ...CREDENTIALS,
        'delegate_action',
        'user_credentials_frp_signature',
      );
      const { oidc_token, frp_public_key } = request;
      // Two proofs are needed: this one, the same as for user_credentials, gives access to the
      // recovery key, and the one below covers the action itself.
      const key = credentialsOf(world, oidc_token, request.user_credentials_frp_signature, frp_public_key);
      const encoded = Buffer.from(request.delegate_action, 'base64');
      checkProof(request.frp_signature, frp_public_key, u32(SALT + 3), encoded, text(oidc_token));
      // The action is decoded because the bytes received aren't what gets signed:
      // encodeDelegateAction puts the prefix for delegate actions before it, and the signature is
      // over the hash of both.
      const action = deserialize(SCHEMA.DelegateAction, encoded) as unknown as DelegateAction;
      return {
        signature: Buffer.from(key.sign(sha256(encodeDelegateAction(action))).signature).toString('hex'),
      };
    }),
  ],
};

import { baseEncode, KeyPairEd25519 } from 'near-api-js';
import type { BuildSettings } from '../../platform/buildSettings/types';
import { sha256 } from '../chain/signatures';

/** The signing service's own key. Apps know its public half and the salt from their build settings. */
export const serviceKey = new KeyPairEd25519(baseEncode(sha256('Key of the signing service of the sandbox')));
export const SALT = 3177899144;

export const mpcSettings = (origin: string): BuildSettings['mpc']['testnet'] => ({
  url: `${origin}/mpc`,
  publicKey: serviceKey.getPublicKey().toString(),
  salt: String(SALT),
});

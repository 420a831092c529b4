import { ed25519 } from '@noble/curves/ed25519.js';
import { base64 } from '@scure/base';
import { KeyPair } from 'src/shared/chain/keys';

export const HttpMethod = { GET: 'GET', POST: 'POST' } as const;
export type HttpMethod = (typeof HttpMethod)[keyof typeof HttpMethod];

interface RequestToSign {
  /** `path` with its query string. */
  request: { method: HttpMethod; path: string };
  body?: object;
  /** In milliseconds. */
  timestamp: number;
  /** The access key's secret text. */
  privateAccess: string;
}

/** Signs a request to the exchange, which the wallet server passes on. */
export function hashRequest({ request, body, timestamp, privateAccess }: RequestToSign): string {
  const text = `${timestamp}${request.method}${request.path}${body ? JSON.stringify(body) : ''}`;
  const bytes = Uint8Array.from(text, (character) => character.charCodeAt(0));
  const keyPair = KeyPair.fromPrivateKey(privateAccess);
  const signature = keyPair.sign(bytes);
  if (!ed25519.verify(signature, bytes, keyPair.publicKeyBytes)) throw new Error("Signature wasn't verified");
  return base64.encode(signature).replaceAll('/', '_').replaceAll('+', '-');
}

import { getRandomValues, randomUUID } from 'expo-crypto';
import type { Random } from './types';

// The packages that make keys and signatures look for this global, which phones lack.
const scope = globalThis as { crypto?: Partial<Crypto> };
scope.crypto ??= {};
scope.crypto.getRandomValues ??= getRandomValues as Crypto['getRandomValues'];

export const random: Random = {
  // Not `getRandomBytes`: in development builds it may fall back to `Math.random`.
  bytes: (length) => getRandomValues(new Uint8Array(length)),
  uuid: randomUUID,
};

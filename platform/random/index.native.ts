import { getRandomBytes, getRandomValues, randomUUID } from 'expo-crypto';
import type { Random } from './types';

// The packages that make keys and signatures look for this global, which phones lack.
const scope = globalThis as { crypto?: Partial<Crypto> };
scope.crypto ??= {};
scope.crypto.getRandomValues ??= getRandomValues as Crypto['getRandomValues'];

export const random: Random = {
  bytes: getRandomBytes,
  uuid: randomUUID,
};

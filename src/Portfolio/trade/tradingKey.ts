import { secp256k1 } from '@noble/curves/secp256k1.js';
import { keccak_256 } from '@noble/hashes/sha3.js';
import { base64, hex, utf8 } from '@scure/base';
import { random } from 'platform/random';

const SEED_LENGTH = 48;

// A small table, as for the chain's keys.
secp256k1.Point.BASE.precompute(3);

/** A new trading key. */
export const createTradingKey = (): string =>
  hex.encode(secp256k1.utils.randomSecretKey(random.bytes(SEED_LENGTH)));

/** The bytes of a trading key, which is a number in hexadecimal digits. Fails on any other text, without repeating it. */
export function readTradingKey(tradingKey: string): Uint8Array {
  if (!/^[0-9a-f]{1,64}$/i.test(tradingKey)) throw new Error('Not a trading key');
  return hex.decode(tradingKey.toLowerCase().padStart(64, '0'));
}

/** The public half of a trading key: as it is announced, or without `hash` as the point itself. */
export function deriveOrderlyTradingPublicKey(tradingKey: string, hash = true): string {
  const point = secp256k1.getPublicKey(readTradingKey(tradingKey), false);
  const raw = hex.encode(point.slice(1));
  return hash ? base64.encode(utf8.decode(hex.encode(keccak_256(utf8.decode(raw))))) : raw;
}

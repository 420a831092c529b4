import { ed25519 } from '@noble/curves/ed25519.js';
import { secp256k1 } from '@noble/curves/secp256k1.js';
import { keccak_256 } from '@noble/hashes/sha3.js';
import { PublicKey } from 'near-api-js';
import type { SignedOrderlyRequest } from '../../../src/Portfolio/trade/orders';
import type { AccountRecord } from '../../../src/shared/api/appApi';
import { storedBy } from '../../chain/contract';
import { fields, Refusal } from '../../server/endpoint';
import { worldState, type World } from '../../world/World';
import { assetManager } from './assetManager';

/** The exchange refuses requests that were signed longer ago. */
const LONGEST_AGE = 60_000;

const refuse = (reason: string) => new Refusal(422, 'invalid_signature', reason);

/** Checks a request that only the account's announced access key can have signed, and gives that key. */
export function checkAccess(
  world: World,
  user: AccountRecord,
  { headers, body }: SignedOrderlyRequest,
  request: string,
): string {
  const signed = fields<Record<string, string>>(
    headers,
    'orderly-timestamp',
    'orderly-account-id',
    'orderly-key',
    'orderly-signature',
  );
  const key = signed['orderly-key']!;
  const member = storedBy(assetManager, world.chain.head.state).members.get(user.account_id);
  if (signed['orderly-account-id'] !== user.account_id || !member?.keys.has(key)) {
    throw refuse('The access key is not announced');
  }
  // The phone's own clock, and not the world's, which may have been moved ahead.
  if (Math.abs(Date.now() - Number(signed['orderly-timestamp'])) > LONGEST_AGE) {
    throw refuse('The request was signed too long ago');
  }
  const text = `${signed['orderly-timestamp']}${request}${body ? JSON.stringify(body) : ''}`;
  const signature = Buffer.from(signed['orderly-signature']!, 'base64url');
  if (!ed25519.verify(signature, Buffer.from(text), PublicKey.from(key).data)) {
    throw refuse('The request is not signed by the access key');
  }
  return key;
}

export interface PlacedOrder {
  market: string;
  side: 'BUY' | 'SELL';
  /** Takes what it can get; others fill whole or not at all. */
  isPartial: boolean;
  quantity: string;
  price: string;
}

/** The signatures of the orders that the exchange has seen. */
const seen = worldState(() => new Set<unknown>());

/** Reads an order that carries both of its signatures. The exchange takes none twice. */
export function readOrder(world: World, user: AccountRecord, order: SignedOrderlyRequest): PlacedOrder {
  const accessKey = checkAccess(world, user, order, 'POST/v1/order');
  const signed = order.headers['orderly-signature'];
  const { signature, ...rest } = fields<Record<string, string>>(
    order.body,
    'broker_id',
    'order_price',
    'order_quantity',
    'order_type',
    'side',
    'symbol',
    'signature',
  );
  const text = new URLSearchParams(Object.entries(rest).sort(([one], [other]) => (one < other ? -1 : 1)));
  const bytes = Buffer.from(signature!, 'hex');
  const recovered = Buffer.concat([bytes.subarray(64), bytes.subarray(0, 64)]);
  const hash = keccak_256(Buffer.from(text.toString()));
  const point = secp256k1.recoverPublicKey(recovered, hash, { prehash: false });
  const raw = Buffer.from(secp256k1.Point.fromBytes(point).toBytes(false).slice(1)).toString('hex');
  const announced = Buffer.from(Buffer.from(keccak_256(Buffer.from(raw))).toString('hex')).toString('base64');
  const { members } = storedBy(assetManager, world.chain.head.state);
  if (
    order.headers['orderly-trading-key'] !== raw ||
    members.get(user.account_id)?.keys.get(accessKey) !== announced
  ) {
    throw refuse('The order is not signed by the trading key');
  }
  if (seen(world).has(signed)) throw new Refusal(409, 'duplicate_order', 'The order was placed before');
  seen(world).add(signed);
  return {
    market: rest.symbol!,
    side: rest.side as PlacedOrder['side'],
    isPartial: rest.order_type === 'IOC',
    quantity: rest.order_quantity!,
    price: rest.order_price!,
  };
}

import { secp256k1 } from '@noble/curves/secp256k1.js';
import { keccak_256 } from '@noble/hashes/sha3.js';
import { hex, utf8 } from '@scure/base';
import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { KeyPair } from 'src/shared/chain/keys';
import { BN } from 'src/utils/decimal';
import { deriveOrderlyTradingPublicKey, readTradingKey } from './tradingKey';
import { HttpMethod, hashRequest } from './hashRequest';
import { logOf } from './logOf';
import { HOLDING_PATH, ORDER_PATH } from './paths';
import { FORM_TYPE } from './signRequestForOrderly';

const OrderlyOrderType = { FOK: 'FOK', IOC: 'IOC' } as const;
const OrderlySide = { BUY: 'BUY', SELL: 'SELL' } as const;

/** What the wallet server passes on to the exchange as it is. */
export interface SignedOrderlyRequest {
  body: Record<string, string> | null;
  headers: Record<string, string | number>;
}

export interface Order {
  /** The market. */
  symbol: string;
  quantity: number;
  /** In USDC.e for one token. */
  price: number;
}

const kinds = {
  buy: { order_type: OrderlyOrderType.FOK, side: OrderlySide.BUY },
  sell: { order_type: OrderlyOrderType.FOK, side: OrderlySide.SELL },
  buyback: { order_type: OrderlyOrderType.IOC, side: OrderlySide.BUY },
};

interface Keys {
  access?: string;
  trading?: string;
}

/** A number with an exponent is none to the exchange. */
const toText = (value: unknown) => (typeof value === 'number' ? new BN(value).toString() : String(value));

/** The same members by name, each as a text. */
const sortObjectFieldsAlphabetically = (fields: Record<string, unknown>): Record<string, string> =>
  Object.fromEntries(
    Object.keys(fields)
      .sort()
      .map((name) => [name, toText(fields[name])]),
  );

/** Encodes a text as forms do, which encode more than addresses. */
const encode = (text: string) =>
  encodeURIComponent(text)
    .replace(/[!'()~]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`)
    .replaceAll('%20', '+');

/** Signs an order's fields with the trading key: r, s and the recovery id in hexadecimal digits. */
function hashOrderParameters(fields: Record<string, string>, tradingKey: string): string {
  const text = Object.keys(fields)
    .sort()
    .map((name) => `${encode(name)}=${encode(fields[name]!)}`)
    .join('&');
  const signature = secp256k1.sign(keccak_256(utf8.decode(text)), readTradingKey(tradingKey), {
    prehash: false,
    lowS: true,
    format: 'recovered',
  });
  return hex.encode(Uint8Array.from([...signature.slice(1), signature[0]!]));
}

const signHeaders = (
  { accountId, accessKey }: { accountId: string; accessKey: string },
  contentType: string,
  request: Parameters<typeof hashRequest>[0]['request'],
  { body, ...more }: { body?: Record<string, string>; 'orderly-trading-key'?: string } = {},
): SignedOrderlyRequest['headers'] => {
  const timestamp = Date.now();
  return {
    'Content-Type': contentType,
    'orderly-timestamp': timestamp,
    'orderly-account-id': accountId,
    'orderly-key': KeyPair.fromPrivateKey(accessKey).publicKey,
    ...more,
    'orderly-signature': hashRequest({ request, body, timestamp, privateAccess: accessKey }),
  };
};

/** An order with both of its signatures. */
function createTradeOrder({
  body: fields,
  accountId,
  keys,
}: {
  body: Record<string, string | number>;
  accountId: string;
  keys: Keys;
}): SignedOrderlyRequest {
  try {
    if (!keys.access) throw new Error('No orderly access key provided');
    if (!keys.trading) throw new Error('No orderly trading key provided');
    const sorted = sortObjectFieldsAlphabetically(fields);
    const body = { ...sorted, signature: hashOrderParameters(sorted, keys.trading) };
    const headers = signHeaders(
      { accountId, accessKey: keys.access },
      'application/json',
      { method: HttpMethod.POST, path: ORDER_PATH },
      { body, 'orderly-trading-key': deriveOrderlyTradingPublicKey(keys.trading, false) },
    );
    return { body, headers };
  } catch (error) {
    analytics.trackEvent(tradeEvent.ORDER_REQUEST_ERROR, logOf(error));
    throw error;
  }
}

/** Lets the server see what the user has on the exchange. */
function getOrderlyCurrentHolding({
  keys,
  accountId,
}: {
  keys: Pick<Keys, 'access'>;
  accountId: string;
}): SignedOrderlyRequest {
  try {
    if (!keys.access) throw new Error('No orderly access key provided');
    const request = { method: HttpMethod.GET, path: HOLDING_PATH };
    return { headers: signHeaders({ accountId, accessKey: keys.access }, FORM_TYPE, request), body: null };
  } catch (error) {
    analytics.trackEvent(tradeEvent.HOLDINGS_SIGNATURE_ERROR);
    throw error;
  }
}

/** Signs the requests of one trade. */
export class OrderlyRequestManager {
  private keys: Keys = {};

  constructor(private readonly owner: { accountId: string; brokerId: string }) {}

  setKeys({ accessKey, tradingKey }: { accessKey?: string; tradingKey?: string }): void {
    this.keys = { access: accessKey, trading: tradingKey };
  }

  /** Fills whole or not at all. */
  buy = (order: Order) => this.createOrder({ type: 'buy', ...order });
  sell = (order: Order) => this.createOrder({ type: 'sell', ...order });
  /** Buys back what it can of a token whose sale led to nothing. */
  buyback = (order: Order) => this.createOrder({ type: 'buyback', ...order });

  clientHolding = () => getOrderlyCurrentHolding({ keys: this.keys, accountId: this.owner.accountId });

  private createOrder({ type, symbol, quantity, price }: Order & { type: keyof typeof kinds }) {
    const { accountId, brokerId } = this.owner;
    const body = {
      broker_id: brokerId,
      symbol,
      ...kinds[type],
      order_quantity: quantity,
      order_price: price,
    };
    return createTradeOrder({ body, accountId, keys: this.keys });
  }
}

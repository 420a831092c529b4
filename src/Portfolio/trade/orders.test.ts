/*
 * Checks the signed requests that `OrderlyRequestManager` builds and the helpers that sign beneath
 * it. The tests share one manager whose keys stay set from one test to the next, so the first must
 * run while it has none. Signatures by the random access key are verified, while those by fixed
 * keys are compared with exact texts.
 */
import { ed25519 } from '@noble/curves/ed25519.js';
import { base64, utf8 } from '@scure/base';
import { deriveKeyPair, KeyPair } from 'src/shared/chain/keys';
import { hashRequest } from './hashRequest';
import { deriveOrderlyTradingPublicKey } from './tradingKey';
import { OrderlyRequestManager } from './orders';

const access = KeyPair.random();
const manager = new OrderlyRequestManager({ accountId: 'ann.near', brokerId: 'roziv_trade' });
const order = { symbol: 'SPOT_ROZIV_USDC.e', quantity: 250, price: 0.0478 };

/**
 * The header holds URL-safe base64, so its two replaced signs are turned back before decoding. The
 * signed message begins with the timestamp from the same headers.
 */
const isSigned = (headers: Record<string, unknown>, text: string) => {
  const signature = String(headers['orderly-signature']).replaceAll('_', '/').replaceAll('-', '+');
  const message = utf8.decode(`${headers['orderly-timestamp']}${text}`);
  return ed25519.verify(base64.decode(signature), message, access.publicKeyBytes);
};

it('signs nothing without keys', () => {
  expect(() => manager.sell(order)).toThrow('No orderly access key provided');
  manager.setKeys({ accessKey: access.privateKey });
  expect(() => manager.sell(order)).toThrow('No orderly trading key provided');
});

it('signs an order twice: its fields, and the request that carries it', () => {
  manager.setKeys({ accessKey: access.privateKey, tradingKey: '2a' });
  const { body, headers } = manager.sell(order);
  // Comparing the text also pins the order of the members: sorted by name, with the signature
  // last. The signature covers no timestamp and its nonce is deterministic, so it is the same on
  // each run.
  expect(JSON.stringify(body)).toBe(
    '{"broker_id":"roziv_trade","order_price":"0.0478","order_quantity":"250","order_type":"FOK","side":"SELL",' +
      '"symbol":"SPOT_ROZIV_USDC.e","signature":"49c09049eb2f0cb6cc0377f78616afc10adc87baf5d747fe656c97b7ff8cb642' +
      '210adda010795d0827a460e854574569fe07beea529bbcd9a290a446874fd03401"}',
  );
  expect(headers['orderly-trading-key']).toBe(deriveOrderlyTradingPublicKey('2a', false));
  expect(isSigned(headers, `POST/v1/order${JSON.stringify(body)}`)).toBe(true);

  // JavaScript would write this price as 2.5e-7.
  expect(manager.buy({ ...order, price: 0.00000025 }).body).toMatchObject({ order_price: '0.00000025' });
  expect(manager.buyback(order).body).toMatchObject({ order_type: 'IOC', side: 'BUY' });
  const holding = manager.clientHolding();
  expect(holding.body).toBeNull();
  // With a null body, the signed text ends with the path, query included.
  expect(isSigned(holding.headers, 'GET/v1/client/holding?all=false')).toBe(true);
});

it('signs a request as it has always done, and announces a trading key in the same form', async () => {
  const { secretKey: privateAccess } = await deriveKeyPair(`${'abandon '.repeat(11)}about`);
  const request = { method: 'GET', path: '/v1/client/holding?all=false' } as const;
  // The fixed time and phrase make this signature repeatable.
  expect(hashRequest({ request, timestamp: 1_700_000_000_000, privateAccess })).toBe(
    'XGrVHf8uvz0XJXD7z4L3jkPIg--9W7s82aGR8Ugh9UMEMA76usUJHT91O7WAe0jEPZ6HCeXEGgApQkFDSsW6DQ==',
  );
  expect(deriveOrderlyTradingPublicKey('2a')).toBe(
    'Yzg0OGRjY2RkOTA1ZDdhZTk5Mjc5ZDRiMTM5NmI3MzllOGQzZTJjOTBlZmE3NjNiYzhkN2NlZGFmNzJlNDc4NA==',
  );
});

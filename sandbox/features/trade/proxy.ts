import type { SignedOrderlyRequest } from '../../../src/Portfolio/trade/orders';
import { fields, Refusal } from '../../server/endpoint';
import { forUser } from '../../wallet/endpoints';
import { accountState } from '../../world/World';
import { bookOf, EXCHANGE_FEE, listed } from './markets';
import { checkAccess } from './signatures';
import { holdingOf, settings } from './trades';

const UNDER_MAINTENANCE = 2;

/** The access key that the app has last reported, by account. */
const reportedKeys = accountState<{ value: string | null }>(() => ({ value: null }));

const fee = String(EXCHANGE_FEE);

/** What the wallet server passes on to the exchange. */
export const proxy = [
  forUser('POST portfolio/trade/orderly/fee_program', () => ({
    rows: [
      { tier: '1', taker_fee: fee, maker_fee: fee },
      { tier: '2', taker_fee: '0.05', maker_fee: '0.05' },
    ],
  })),
  forUser('POST portfolio/trade/orderly/orderbook', ({ world, body }) =>
    bookOf(world, fields<{ symbol: string }>(fields<{ body: object }>(body, 'body').body, 'symbol').symbol),
  ),
  forUser('POST portfolio/trade/orderly/maintenance', ({ world }) => ({
    status: settings(world).isUnderMaintenance ? UNDER_MAINTENANCE : 0,
  })),
  forUser('POST portfolio/trade/orderly/token_info', () => ({
    rows: listed.map(({ token, token_account_id }) => ({ token, token_account_id })),
  })),
  forUser('POST portfolio/trade/orderly/client_info', ({ world, user, body }) => {
    checkAccess(world, user, withoutData(body), 'GET/v1/client/info');
    return { tier: '1' };
  }),
  forUser('POST portfolio/trade/orderly/client_holding', ({ world, user, body }) => {
    checkAccess(world, user, withoutData(body), 'GET/v1/client/holding?all=false');
    const holding = listed.map(({ token }) => ({
      token,
      holding: holdingOf(world, user.account_id, token).toNumber(),
    }));
    return { holding: holding.filter((row) => row.holding > 0) };
  }),

  forUser('GET portfolio/trade/orderly_keys', ({ world, user }) => reportedKeys(world, user.account_id)),
  forUser('POST portfolio/trade/orderly_keys', ({ world, user, body }) => {
    const { key } = fields<{ key: string }>(body, 'key');
    if (!/^ed25519:\w+$/.test(key)) throw new Refusal(422, 'invalid_key');
    reportedKeys(world, user.account_id).value = key;
  }),
];

/** The data of a read travels beside its signature. */
const withoutData = (body: unknown): SignedOrderlyRequest => ({
  ...fields<SignedOrderlyRequest>(body, 'headers'),
  body: null,
});

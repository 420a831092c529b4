/*
 * Assembles trading from its endpoints, the exchange's contract, the flags and two controls that
 * change the exchange's behaviour and order books while the world runs. Furnishing the world gives
 * the contract tokens to trade with and the demo account a history of trades.
 */
import type { TokenAction } from '../../../src/Portfolio/hooks/useTokensActions';
import type { OrderbookSnapshot } from '../../../src/Portfolio/trade/records';
import { setBalances } from '../../chain/balances';
import { fields } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { accountRecords } from '../../wallet/accountRecords';
import { forUser } from '../../wallet/endpoints';
import type { Feature } from '../../world/Feature';
import { assetManager } from './assetManager';
import { currencies } from './currencies';
import { addPastTrades } from './history';
import { fixedBooks, toMarket, tokenOf } from './markets';
import { proxy } from './proxy';
import { settings, tradeEndpoints } from './trades';

/** The buttons in a token's details, all of which lead somewhere. */
const offering = (...actions: `${TokenAction}`[]) => ({ show: actions, available: actions });

/** A small exchange: people move tokens onto it, and the wallet server places their signed orders. */
export const trade: Feature = {
  endpoints: [
    ...proxy,
    ...currencies,
    ...tradeEndpoints,
    forUser('POST portfolio/intro_viewed.json', ({ user, body }) => {
      // Only "trade" is recorded; another feature's name is accepted and changes nothing.
      if (fields<{ feature: string }>(body, 'feature').feature === 'trade') user.trade_intro_viewed = true;
    }),
  ],
  contracts: [assetManager],
  flags: {
    feature_trade: true,
    feature_trade_pause: false,
    feature_trade_intro_version: 1,
    feature_tokens_actions: {
      ROZIV: offering('transfer', 'top_up', 'grow', 'swap'),
      NEAR: offering('transfer', 'top_up', 'swap'),
      default: offering('transfer', 'swap'),
    },
    feature_orderly_contract_address: { testnet: assetManager.accountId, mainnet: assetManager.accountId },
  },
  control: [
    steer(
      'PATCH exchange',
      'when deposits show, how long each state of a trade lasts, which orders don’t fill ("sale", "purchase", "fallback"), maintenance: {holdingsDelayMs?, stepMs?, failing?, isUnderMaintenance?}',
      ({ world, body }) => Object.assign(settings(world), fields<Partial<ReturnType<typeof settings>>>(body)),
    ),
    steer(
      'PUT books/:symbol',
      "a token's order book, {asks, bids} of {price, quantity}; null lets it follow the token's price again",
      ({ world, parts, body }) => {
        const market = toMarket(parts.symbol);
        // The result isn't needed. An error raised here ends the request before any book is
        // changed.
        tokenOf(market);
        // The fixed book is deleted, not set to null, and a request without a body does the same.
        // Anything else must have both asks and bids.
        if (body === null || body === undefined) fixedBooks(world).delete(market);
        else fixedBooks(world).set(market, fields<OrderbookSnapshot>(body, 'asks', 'bids'));
      },
    ),
  ],
  // These are the contract's own holdings on the chain, from which payouts are made. What each
  // member owns is counted apart, in the contract's state.
  furnish(world, demoAccountId) {
    // What the exchange trades with.
    setBalances(world, assetManager.accountId, {
      NEAR: '100000',
      ROZIV: '20000000',
      'USDC.e': '1000000',
      USDT: '1000000',
      ETH: '300',
      WBTC: '10',
    });
    // The demo account's record has to exist by now, or this line throws. The intro counts as
    // unseen until portfolio/intro_viewed.json is called for "trade".
    accountRecords(world).get(demoAccountId)!.trade_intro_viewed = false;
    addPastTrades(world, demoAccountId);
  },
};

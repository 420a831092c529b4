/*
 * Offers links to the providers' purchase page and acts as the server behind that page. A link
 * carries the provider, symbol, account and amount in its query. A purchase then raises the
 * account's balance directly, and one of ROZIV is also added to its feed.
 */
import { BigNumber } from 'bignumber.js';
import type { ProviderLink, WidgetLink, WidgetOrder } from '../../../src/TopUp/store/topUpApi';
import { balancesOf, setBalances } from '../../chain/balances';
import { wholeRoziv } from '../../chain/holdings';
import { endpoint, fields, Refusal } from '../../server/endpoint';
import { accountRecords } from '../../wallet/accountRecords';
import { forUser } from '../../wallet/endpoints';
import { addToFeed } from '../portfolio/feed';
import { priceOf } from '../portfolio/rates';

/** What each provider sells. The first is the recommended one. */
const PROVIDERS = { Lumapay: ['ROZIV', 'NEAR'], Coinferry: ['ROZIV', 'NEAR'], Tillway: ['ROZIV'] };

/**
 * Makes one link for each pair of provider and symbol, five with the list above, in the list's
 * order, so the recommended provider stays first.
 */
const listLinks = (origin: string, account: string, amount = ''): WidgetLink[] =>
  Object.entries(PROVIDERS).flatMap(([provider, symbols]) =>
    symbols.map((symbol) => ({
      symbol,
      provider,
      url: `${origin}/files/providers/buy.html?${new URLSearchParams({ provider, symbol, account, amount })}`,
    })),
  );

export const providerLinks = [
  forUser('GET top_up/provider_links', ({ origin, user }): ProviderLink[] =>
    listLinks(origin, user.account_id).map((link) => ({
      ...link,
      logo: `${origin}/files/providers/${link.provider.toLowerCase()}.webp`,
    })),
  ),

  forUser('GET top_up/widget_links', ({ origin, user }) => listLinks(origin, user.account_id)),

  forUser('POST top_up/widget_links', ({ origin, user, body }) => {
    const { order } = fields<{ order: WidgetOrder }>(body, 'order');
    // A wish that is left out matches everything. Providers are compared in lower case, so an
    // order has to say "lumapay", while a symbol has to be written as in the list.
    const fits = (wanted: string | undefined, name: string) => !wanted || wanted === name;
    return listLinks(origin, user.account_id, order.crypto_amount).filter(
      ({ provider, symbol }) =>
        fits(order.provider_name, provider.toLowerCase()) && fits(order.crypto_symbol, symbol),
    );
  }),
];

/** What the providers' page asks its own server. */
export const providerShop = [
  endpoint('GET prices/:symbol', ({ world, parts }) => priceOf(world, parts.symbol)),

  endpoint('POST purchases', ({ world, body }) => {
    const { account, symbol, amount } = fields<Record<'account' | 'symbol' | 'amount', string>>(
      body,
      'account',
      'symbol',
      'amount',
    );
    if (!accountRecords(world).has(account)) throw new Refusal(404, 'unknown_account');
    // Up to nine digits and six decimals, without sign or exponent: 25.5 passes, while .5, -5 and
    // 1e3 don't.
    if (!/^\d{1,9}(\.\d{1,6})?$/.test(amount)) throw new Refusal(422, 'invalid_amount');
    const held = balancesOf(world, account)[symbol] ?? '0';
    // BigNumber adds decimal texts exactly, where plain numbers make 0.1 + 0.2 slightly more than
    // 0.3. toFixed keeps large and small results out of exponent notation.
    setBalances(world, account, { [symbol]: BigNumber(held).plus(amount).toFixed() });
    if (symbol === 'ROZIV')
      addToFeed(world, account, { type: 'top_up', resource: { amount: wholeRoziv(amount) } });
  }),
];

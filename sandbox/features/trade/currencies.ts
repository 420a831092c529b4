/*
 * Lists the currencies for the on-ramp and tells how much of a token one purchase may buy.
 */
import type { FiatCurrency } from '../../../src/Portfolio/trade/records';
import { Refusal } from '../../server/endpoint';
import { forEveryone, forUser } from '../../wallet/endpoints';
import { onRampRates, priceOf } from '../portfolio/rates';
import { currencyCodes, dollarIn } from './currencyCodes';
import { limits } from './markets';

/** What a purchase at the on-ramp can cost, in dollars. */
const SMALLEST_PURCHASE = 20;
const LARGEST_PURCHASE = 10_000;

const names = new Intl.DisplayNames('en', { type: 'currency' });

const toCurrency =
  (origin: string) =>
  (symbol: string): FiatCurrency => ({
    symbol,
    name: names.of(symbol) ?? symbol,
    icon_url: `${origin}/files/currencies/${symbol.toLowerCase()}.webp`,
  });

export const currencies = [
  forEveryone('GET fiats_metadata/all.json', ({ origin }) => {
    const write = toCurrency(origin);
    // The short list has the currencies with a rate in dollarIn, the full one those without a rate
    // too.
    return { short: Object.keys(dollarIn).map(write), full: currencyCodes.map(write) };
  }),

  forUser('GET portfolio/trade/limits.json', ({ world, query }) => {
    if (query.get('symbol') === 'all') return limits;
    const token = query.get('token')?.toLowerCase() ?? '';
    const price = onRampRates(world)[token]?.[query.get('fiat')?.toLowerCase() ?? ''];
    // An unknown token and an unknown currency end in the same refusal.
    if (!price) throw new Refusal(404, 'not_for_sale');
    const usd = priceOf(world, token)!.usd;
    // Rounded inwards, so that whole amounts stay within the dollar bounds. At 0.06 dollars a
    // token, 333.3 becomes 334 and 166,666.7 becomes 166,666.
    return { min: Math.ceil(SMALLEST_PURCHASE / usd), max: Math.floor(LARGEST_PURCHASE / usd) };
  }),
];

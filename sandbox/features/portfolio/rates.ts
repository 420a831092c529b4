import type { OnRampRates } from '../../../src/Portfolio/store/trade/tradeSlice';
import type { PortfolioState, TokenPrice } from '../../../src/shared/store/prices/pricesSlice';
import { forEveryone } from '../../wallet/endpoints';
import { DAY, MINUTE } from '../../world/time';
import { worldState, type World } from '../../world/World';
import { dollarIn } from '../trade/currencyCodes';

interface Market {
  /** In dollars, when the world begins. */
  price: number;
  /** The share of it by which the price swings. */
  swing: number;
  /** Sets the tokens' movements apart. */
  phase: number;
}

const markets: Record<string, Market> = {
  roziv: { price: 0.0482, swing: 0.06, phase: 0.9 },
  near: { price: 2.61, swing: 0.04, phase: 2.9 },
  usdt: { price: 1, swing: 0, phase: 0 },
  usdc: { price: 1, swing: 0, phase: 0 },
  'usdc.e': { price: 1, swing: 0, phase: 0 },
  wbtc: { price: 97_450, swing: 0.02, phase: 0.3 },
  eth: { price: 3420, swing: 0.03, phase: 4.2 },
};

/** A trend over days, ripples over hours, a tremor over minutes. */
const WAVES = [
  { period: 9 * DAY, share: 0.75 },
  { period: 0.31 * DAY, share: 0.23 },
  { period: 7 * MINUTE, share: 0.02 },
];

const level = ({ swing, phase }: Market, age: number) =>
  1 +
  swing *
    WAVES.reduce((sum, { period, share }) => sum + share * Math.sin(phase + (2 * Math.PI * age) / period), 0);

/** Prices start at their round figures when they are first asked for. */
const opening = worldState(({ clock }) => clock.now());

/** What a whole token costs now: the same at the same time of the world's clock. */
export function priceOf(world: World, symbol: string): TokenPrice | undefined {
  const market = markets[symbol.toLowerCase()];
  if (!market) return undefined;
  const openedAt = opening(world);
  const age = world.clock.now() - openedAt;
  const now = level(market, age);
  return {
    usd: Number(((market.price * now) / level(market, 0)).toPrecision(6)),
    usd_24h_change: Number(((now / level(market, age - DAY) - 1) * 100).toFixed(2)),
  };
}

/** The on-ramp's own share. */
const SURCHARGE = 1.035;

/** What the on-ramp asks for its tokens, by currency. Both in lower case. */
export const onRampRates = (world: World): OnRampRates =>
  Object.fromEntries(
    ['roziv', 'near'].map((token) => {
      const price = priceOf(world, token)!.usd * SURCHARGE;
      const prices = Object.entries(dollarIn).map(([code, rate]) => [
        code.toLowerCase(),
        Number((price * rate).toPrecision(6)),
      ]);
      return [token, Object.fromEntries(prices)];
    }),
  );

export const rates = [
  forEveryone('GET rates.json', ({ world, query }): PortfolioState['data'] | OnRampRates =>
    query.get('source') === 'moonpay'
      ? onRampRates(world)
      : Object.fromEntries(Object.keys(markets).map((symbol) => [symbol, priceOf(world, symbol)!])),
  ),
];

import { BigNumber } from 'bignumber.js';
import type { OrderbookLevel, OrderbookSnapshot, SymbolLimits } from '../../../src/Portfolio/trade/records';
import { tokens } from '../../chain/contracts';
import { Refusal } from '../../server/endpoint';
import { worldState, type World } from '../../world/World';
import { priceOf } from '../portfolio/rates';

/** In percent, for buyers and sellers. */
export const EXCHANGE_FEE = 0.1;

const DEPTH = 12;
/** What the best level offers, in USDC.e; each further one has some more. */
const BEST_LEVEL = 400;

/** The smallest quantity and step of each market. */
const steps: Record<string, number> = { ROZIV: 1, NEAR: 0.1, ETH: 0.0001, WBTC: 0.00001, USDT: 0.1 };

export const toMarket = (symbol: string) => `SPOT_${symbol}_USDC.e`;

export const limits: SymbolLimits[] = Object.entries(steps).map(([symbol, step]) => ({
  symbol: toMarket(symbol),
  min: step,
  base_tick: step,
  min_notional: 1,
}));

/** The token that a market trades. */
export function tokenOf(market: string): string {
  const symbol = Object.keys(steps).find((token) => toMarket(token) === market);
  if (!symbol) throw new Refusal(404, 'unknown_symbol', `There is no market ${market}`);
  return symbol;
}

/** The tokens of the exchange, as it names them, with contract and decimals. */
export const listed = [
  { token: 'NEAR', token_account_id: 'near', decimals: 24 },
  ...tokens
    .filter(({ metadata }) => metadata.symbol in steps || metadata.symbol === 'USDC.e')
    .map(({ accountId, metadata }) => ({
      token: metadata.symbol,
      token_account_id: accountId,
      decimals: metadata.decimals,
    })),
];

export const findListed = (symbol: string) => listed.find(({ token }) => token === symbol)!;

/** Books that were set, by market. */
export const fixedBooks = worldState(() => new Map<string, OrderbookSnapshot>());

function buildSide(price: number, step: number, direction: 1 | -1): OrderbookLevel[] {
  return Array.from({ length: DEPTH }, (_, level) => {
    const share = 1 + direction * (0.0008 + 0.0012 * level);
    const levelPrice = Number((price * share).toPrecision(5));
    const value = BEST_LEVEL * (1 + ((level * 7) % 5) * 0.45 + level * 0.3);
    const quantity = new BigNumber(Math.max(Math.round(value / levelPrice / step), 1)).times(step).toNumber();
    return { price: levelPrice, quantity };
  });
}

/** Lies around the token's price and moves with it. */
export function bookOf(world: World, market: string): OrderbookSnapshot {
  const symbol = tokenOf(market);
  const fixed = fixedBooks(world).get(market);
  if (fixed) return fixed;
  const { usd } = priceOf(world, symbol)!;
  return { asks: buildSide(usd, steps[symbol]!, 1), bids: buildSide(usd, steps[symbol]!, -1) };
}

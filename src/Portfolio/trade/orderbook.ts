import { BN, type DecimalValue } from 'src/utils/decimal';
import type { OrderbookLevel, SymbolLimits } from './records';

/** How far from the best price a level may be to count, in percent of that price. */
const PRICE_BAND = 10;

type Levels = readonly OrderbookLevel[];

/** One order on one side of a book. */
export interface LegQuote {
  quantity: BN;
  /** What the quantity is worth along the side, in USDC.e. */
  totalPrice: BN;
  /** The order's limit price. */
  maximumPrice: BN;
  /** What the limit would be if no level were skipped. */
  maximumPriceWithoutOffset: BN;
}

const ZERO = new BN(0);
const emptyLeg: LegQuote = {
  quantity: ZERO,
  totalPrice: ZERO,
  maximumPrice: ZERO,
  maximumPriceWithoutOffset: ZERO,
};

const isInBand = (price: number, reference: number) =>
  Math.abs(((price - reference) / reference) * 100) < PRICE_BAND;

/** Skips the best levels, as many as `offset` says and the band around the best price allows. */
export function adjustQuotesByOffset<Side extends Levels>(levels: Side, offset: number): Side | Levels {
  const [best] = levels;
  if (!best) return levels;
  let start = Math.min(offset, levels.length - 1);
  while (start > 0 && !isInBand(levels[start]!.price, best.price)) start -= 1;
  return levels.slice(start);
}

/** What the levels near the best price are worth together, in USDC.e. */
export function getOrderbookLiquidity(levels: Levels = []): BN {
  const end = levels.findIndex(({ price }) => !isInBand(price, levels[0]!.price));
  return levels
    .slice(0, end < 0 ? undefined : end)
    .reduce((sum, { price, quantity }) => sum.plus(new BN(price).times(quantity)), ZERO);
}

/** How much an amount of USDC.e buys along the levels, at most all that they offer. */
export function getQuantityByTotalPrice(total: DecimalValue, levels: Levels): { quantity: BN } {
  let rest = new BN(total);
  let bought = ZERO;
  for (const { price, quantity } of levels) {
    const value = new BN(price).times(quantity);
    if (rest.lte(value)) return { quantity: bought.plus(rest.div(price)) };
    rest = rest.minus(value);
    bought = bought.plus(quantity);
  }
  return { quantity: bought };
}

function take(wanted: BN, levels: Levels): { total: BN; lastPrice: BN } {
  let rest = wanted;
  let total = ZERO;
  for (const { price, quantity } of levels) {
    if (rest.lte(quantity)) return { total: total.plus(rest.times(price)), lastPrice: new BN(price) };
    total = total.plus(new BN(price).times(quantity));
    rest = rest.minus(quantity);
  }
  return { total, lastPrice: new BN(levels.at(-1)?.price ?? 0) };
}

/** Below the smallest quantity there is no order: that is nothing when rounded down, and the smallest one else. */
export function toGrid(quantity: BN, { min, base_tick: tick = 0 }: SymbolLimits, roundDown: boolean): BN {
  if (!quantity.gt(0)) return ZERO;
  if (quantity.lt(min)) return roundDown ? ZERO : new BN(min);
  const surplus = quantity.minus(min).mod(tick);
  return surplus.isZero() || roundDown ? quantity.minus(surplus) : quantity.minus(surplus).plus(tick);
}

/** What must be delivered so that `value` is left after a fee in percent; with `deduct`, what is left of it. */
export function adjustValueByFee(value: DecimalValue, fee: DecimalValue, deduct = false): BN {
  const share = new BN(fee).div(100);
  return deduct ? new BN(value).minus(new BN(value).times(share)) : new BN(value).div(new BN(1).minus(share));
}

/** The order that trades a quantity of the market's token. */
export function getUsdcFromToken(
  quantity: DecimalValue,
  levels: Levels,
  limits: SymbolLimits,
  offset = 0,
  roundDown = false,
): LegQuote {
  // Without a step there are no quantities that the market would take.
  if (levels.length === 0 || !((limits.base_tick ?? 0) > 0)) return emptyLeg;
  const ordered = toGrid(new BN(quantity), limits, roundDown);
  const { total, lastPrice } = take(ordered, adjustQuotesByOffset(levels, offset));
  return {
    quantity: ordered,
    totalPrice: total,
    maximumPrice: lastPrice,
    maximumPriceWithoutOffset: take(ordered, levels).lastPrice,
  };
}

/** The order that an amount of USDC.e is worth. */
export const getTokenFromUsdc = (
  amount: DecimalValue,
  levels: Levels,
  limits: SymbolLimits,
  offset = 0,
  roundDown = false,
): LegQuote =>
  getUsdcFromToken(
    getQuantityByTotalPrice(amount, adjustQuotesByOffset(levels, offset)).quantity,
    levels,
    limits,
    offset,
    roundDown,
  );

/** Buys a token back with the USDC.e of its sale. */
export const getFallbackOrder = (
  amount: DecimalValue,
  levels: Levels,
  limits: SymbolLimits,
  offset = 0,
): LegQuote => getTokenFromUsdc(amount, levels, limits, offset, true);

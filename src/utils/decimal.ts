import { BigNumber } from 'bignumber.js';

declare const unit: unique symbol;

/**
 * An amount in a token's base units, as contracts and servers count it. Conversions, sums and the records of answers give
 * such amounts: no other text can be signed in their place.
 */
export type Units = (string & { readonly [unit]: 'base units' }) | '0';

/** An amount of whole tokens, as people read and type it. Any text may be one that isn't known to be base units. */
export type Tokens = string & { readonly [unit]?: 'whole tokens' };

/** Whole tokens, a price, a share: what people reckon with. */
export type DecimalValue = Tokens | number | BN;
/** A balance that was never read may be an empty text. */
export type UnitsValue = Units | bigint | UnitsBN | 0 | '';

/** What can be done with a decimal number. A sum keeps its unit and takes no other. */
interface Decimal<Text extends string, Same> {
  plus(other: Same): this;
  minus(other: Same): this;
  times(factor: DecimalValue): this;
  mod(divisor: Same): this;
  abs(): this;
  integerValue(rounding?: BigNumber.RoundingMode): this;
  decimalPlaces(): number | null;
  decimalPlaces(places: number, rounding?: BigNumber.RoundingMode): this;
  comparedTo(other: Same): number | null;
  eq(other: Same): boolean;
  gt(other: Same): boolean;
  gte(other: Same): boolean;
  lt(other: Same): boolean;
  lte(other: Same): boolean;
  isFinite(): boolean;
  isNaN(): boolean;
  isNegative(): boolean;
  isZero(): boolean;
  toFixed(): Text;
  toFixed(places: number, rounding?: BigNumber.RoundingMode): string;
  toJSON(): Text;
  toNumber(): number;
  toString(): Text;
  valueOf(): Text;
}

export interface BN extends Decimal<Tokens, DecimalValue> {
  readonly [unit]?: 'whole tokens';
  div(divisor: DecimalValue): BN;
  shiftedBy(places: number): BN;
  sqrt(): BN;
}

export interface UnitsBN extends Decimal<Units, UnitsValue> {
  readonly [unit]: 'base units';
  /** Gives whole tokens. */
  shiftedBy(places: number): BN;
  div(divisor: DecimalValue): UnitsBN;
  div(divisor: UnitsValue): BN;
}

interface Constructor extends Pick<
  typeof BigNumber,
  'ROUND_UP' | 'ROUND_DOWN' | 'ROUND_CEIL' | 'ROUND_FLOOR' | 'ROUND_HALF_UP'
> {
  new (value: DecimalValue): BN;
  new (value: UnitsValue): UnitsBN;
  max(...values: DecimalValue[]): BN;
  max(...values: UnitsValue[]): UnitsBN;
  min(...values: DecimalValue[]): BN;
  min(...values: UnitsValue[]): UnitsBN;
}

/**
 * The app's decimal numbers. Sums and products are exact, a division keeps 20 places, and nothing is ever
 * printed with an exponent, which contracts and servers refuse. Text that is no number gives NaN.
 */
export const BN = BigNumber.clone({
  DECIMAL_PLACES: 20,
  ROUNDING_MODE: BigNumber.ROUND_HALF_UP,
  EXPONENTIAL_AT: 1e9,
  STRICT: false,
}) as unknown as Constructor;

/** Leaves surplus digits out, so that the result is never more than there is to spend. */
export function cut(value: DecimalValue, places?: number): BN;
export function cut(value: UnitsValue): UnitsBN;
export function cut(value: unknown, places = 0): unknown {
  return new BN(value as DecimalValue).decimalPlaces(places, BN.ROUND_DOWN);
}

/** Whole base units in plain digits: the only form of an amount that leaves the app. */
export function toWireAmount(value: UnitsValue): Units {
  const units = cut(value);
  if (!units.isFinite()) throw new RangeError('An amount to send is not a number');
  return units.toString();
}

import { BigNumber } from 'bignumber.js';

/**
 * The app's decimal numbers. Sums and products are exact, a division keeps 20 places, and nothing is ever
 * printed with an exponent, which contracts and servers refuse. Text that is no number gives NaN.
 */
export const BN = BigNumber.clone({
  DECIMAL_PLACES: 20,
  ROUNDING_MODE: BigNumber.ROUND_HALF_UP,
  EXPONENTIAL_AT: 1e9,
  STRICT: false,
});
export type BN = BigNumber;

export type DecimalValue = string | number | bigint | BN;

/** Leaves surplus digits out, so that the result is never more than there is to spend. */
export const cut = (value: DecimalValue, places = 0): BN =>
  new BN(value).decimalPlaces(places, BN.ROUND_DOWN);

/** Whole base units in plain digits: the only form of an amount that leaves the app. */
export function toWireAmount(value: DecimalValue): string {
  const units = cut(value);
  if (!units.isFinite()) throw new RangeError('An amount to send is not a number');
  return units.toString();
}

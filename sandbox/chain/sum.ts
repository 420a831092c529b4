/**
 * Adds up bigints; starting from 0n lets empty input give 0n.
 */
export const sum = (amounts: Iterable<bigint>): bigint =>
  [...amounts].reduce((total, one) => total + one, 0n);

/*
 * Checks where shortening begins and that the remainder is cut off, not rounded: 999,999 gives
 * 999K.
 */
import { shortenNumber } from './shortenNumber';

test.each([
  [99_999, '99,999'],
  [100_000, '100K'],
  [999_999, '999K'],
  [2_500_000, '2M'],
  [1_999_999_999, '1B'],
])('an amount of %d is written %s', (amount, written) => {
  expect(shortenNumber(amount, (value) => value.toLocaleString('en'))).toBe(written);
});

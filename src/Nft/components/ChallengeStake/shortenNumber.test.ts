/*
 * Pins down the rounding and the unit chosen around a thousand and a million.
 */
import { shortenNumber } from './shortenNumber';

test.each([
  [999, '999'],
  [1499, '1K'],
  [1500, '2K'],
  [999_999, '1000K'],
  [1_000_000, '1M'],
  [2_500_000, '3M'],
])('%i is told as %s', (value, text) => {
  expect(shortenNumber(value)).toBe(text);
});

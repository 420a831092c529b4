/*
 * Checks the pure calculations behind the portfolio's figures with tables of cases: splitting
 * balances, aligning decimals, daily price change and unlock progress.
 */
import { getBalanceParts } from './components/FT/balanceParts';
import { toCommonDecimals } from './hooks/useFormattedPrice';
import { getUnlockPeriod } from './hooks/useUnlockPeriod';
import { getDailyPriceChange } from './store/tokenRows';

// Digits are cut, not rounded, so 1.999 never shows as 2. Tiny numbers are written out without an
// exponent, and a missing or invalid balance counts as 0.
it.each([
  [234.5678, 2, 234, '56'],
  [1.999, 2, 1, '99'],
  [12, 2, 12, '0'],
  ['12.05', 2, 12, '05'],
  [1.5e-7, 6, 0, '000000'],
  ['0.999999999999999999', 2, 0, '99'],
  [undefined, 2, 0, '0'],
  [NaN, 2, 0, '0'],
])('cuts a balance of %s after %i places', (value, precision, integer, decimal) => {
  expect(getBalanceParts(value, precision)).toEqual({ integer, decimal });
});

it.each([
  [
    [2.5, 0.125],
    ['2.500', '0.125'],
  ],
  [
    [123.4567, -12.3456],
    ['123.4567', '-12.3456'],
  ],
  [
    [0.01234, -0.0002],
    ['0.01234', '-0.00020'],
  ],
  [
    [97450.129, 120],
    ['97450.13', '120.00'],
  ],
  [
    [1, -1e-9],
    ['1', '0'],
  ],
])('writes the prices %j with the same decimals', (values, texts) => {
  expect(toCommonDecimals(values)).toEqual(texts);
});

// The percentage is relative to the earlier price: 2 after +100% was 1, so it moved by 1. After
// -100% no earlier price can be worked out, and the change is 0.
it.each([
  [2, 100, 1],
  [1, -50, -1],
  [0, -100, 0],
  [3, -100, 0],
])('a price of %d that moved by %d%% moved by %d dollars', (price, percent, change) => {
  expect(getDailyPriceChange(price, percent)).toBe(change);
});

// From 13 September 2022, 24 months hold 731 days because of the leap day in 2024. Day 730 is
// therefore 730 / 731, or 99.86%.
it.each([
  ['before its start', -5, 24, { daysPassed: 0, daysLeft: 736, percent: 0 }],
  ['on its last day', 730, 24, { daysLeft: 1, monthsPassed: 23, percent: expect.closeTo(99.86, 2) }],
  ['at its end', 731, 24, { daysLeft: 0, percent: 100 }],
  ['when it is over', 900, 24, { daysLeft: 0, percent: 100 }],
  ['when it has no length', 0, 0, { daysLeft: 0, percent: 100 }],
])('tells how the unlock period stands %s', (_, day, months, expected) => {
  const start = new Date(2022, 8, 13, 9);
  expect(getUnlockPeriod(start, months, new Date(2022, 8, 13 + day, 9))).toMatchObject(expected);
});

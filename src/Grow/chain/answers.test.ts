/*
 * Checks how contract answers are read, above all the malformed ones. Unreadable input must give
 * an empty or undefined result and must not throw, while a partly broken claim keeps what can be
 * read.
 */
import type { WithdrawResult } from './jarContract';
import { readClaim, readJarViews, readWithdrawnAmount } from './answers';

// Zero and unreadable differ: '0' is a real amount and stays "0", whereas a word, a missing field
// or null gives the empty string.
test.each([
  [{ withdrawn_amount: '197000000000000000000' }, '197'],
  [{ withdrawn_amount: '0' }, '0'],
  [{ withdrawn_amount: 'soon' }, ''],
  [{}, ''],
  [null, ''],
])('a withdrawal answered with %j has paid "%s"', (answer, amount) => {
  expect(readWithdrawnAmount(answer as Partial<WithdrawResult>)).toBe(amount);
});

// The last two are arrays but fail on their items: null has no id, and the other jar has an id but
// no principal. One bad item rejects the whole list.
test.each([undefined, '', '{}', '[null]', '[{"id":1}]'])(
  '%j is neither a list of jars nor a claim',
  (answer) => {
    expect([readJarViews(answer), readClaim(answer)]).toEqual([undefined, undefined]);
  },
);

// Only the total is required. A total of "0" still counts, and of the details just the entry with
// null is dropped, so jar 0 keeps its "5".
test('a claim counts although its details are missing or broken', () => {
  expect(readClaim('{"total":"0"}')).toEqual({ total: '0', detailed: {} });
  expect(readClaim('{"total":"5","detailed":{"0":"5","1":null}}')).toEqual({
    total: '5',
    detailed: { 0: '5' },
  });
});

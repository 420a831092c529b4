/*
 * Checks the conversions between base units and whole tokens, the cutting of digits, and the types
 * that keep the two units apart. Expected values are mostly texts, because a JavaScript number
 * can't hold so many digits exactly.
 */
import {
  calculateCoreBalance,
  calculateTotalBalance,
  fillLeadingZeroes,
  formatBalance,
  getAmountToSend,
  getHumanAmount,
  getIntegerAndFractionParts,
  getRozivAmount,
  getTokenAmount,
  isEqualWithBias,
  sumRozivAmounts,
} from './amounts';
import { BN, toWireAmount, type Tokens, type Units } from './decimal';

const units = (text: string) => text as Units;
const ONE = units('1000000000000000000');

// Each case runs both ways. The ones with 24 decimals would lose digits in a division, which keeps
// 20 places: one base unit would become 0.
test('converts between base units and whole tokens without losing or rounding a digit', () => {
  const cases: [raw: string, human: string, decimals: number][] = [
    [ONE, '1', 18],
    ['1', '0.000000000000000001', 18],
    ['1', '0.000000000000000000000001', 24],
    ['123456789012345678901234567890123456789', '123456789012345.678901234567890123456789', 24],
    ['1500000', '1.5', 6],
    ['0', '0', 18],
  ];
  for (const [raw, human, decimals] of cases) {
    expect(getHumanAmount(units(raw), decimals).toFixed()).toBe(human);
    expect(getTokenAmount(human, decimals).toFixed()).toBe(raw);
  }
  expect(getHumanAmount(ONE, 18).toString()).toBe('1');
  expect(getRozivAmount(10).toString()).toBe('10000000000000000000');
});

test('prints every amount in plain digits, however large or small', () => {
  const large = getRozivAmount('1000000');
  // By default bignumber.js turns to exponents from 1e21 on, and this amount is 1e24. All three
  // ways of printing must avoid that.
  expect([String(large), large.toJSON(), toWireAmount(large)]).toEqual(
    Array(3).fill('1000000000000000000000000'),
  );
  expect(`${getHumanAmount(1n, 18)}`).toBe('0.000000000000000001');
  expect(toWireAmount(10n ** 21n)).toBe('1000000000000000000000');
});

test('what is sent is whole units, cut, and never a guess', () => {
  expect(toWireAmount(units('1.999'))).toBe('1');
  // Cutting goes towards zero and leaves a minus zero, which `toString` prints without its sign.
  expect(toWireAmount(units('-0.5'))).toBe('0');
  // An empty text counts as zero when a balance is read, but here it gives NaN and must throw.
  // Division by zero gives Infinity, which throws too.
  expect(() => toWireAmount('')).toThrow(RangeError);
  expect(() => toWireAmount(new BN(ONE).div(0))).toThrow(RangeError);

  // 0.0000019 with 6 decimals is 1.9 base units, cut to 1.
  expect(getAmountToSend('0.0000019', 'USDC', 6)).toBe('1');
  expect(getAmountToSend('1', 'ROZIV')).toBe(ONE);
  expect(getAmountToSend('1', 'NEAR')).toBe('1000000000000000000000000');
  // USDC is not among the known decimals, so leaving them out must throw.
  expect(() => getAmountToSend('1', 'USDC')).toThrow(/USDC/);
});

test('a shown balance never exceeds the true one', () => {
  const raw = units('10499999999999999999');
  expect(formatBalance(raw, 18)).toBe('10.499999999999999999');
  // Rounding to 6 places would give 10.5, more than there is.
  expect(formatBalance(raw, 18, 6)).toBe('10.499999');
  expect(formatBalance(raw, 18, 0)).toBe('10');
  expect(formatBalance(units('1100000000000000000000000'), 18, 2)).toBe('1100000');
  expect(formatBalance(units('-1'), 18, 2)).toBe('0');
  expect(formatBalance('', 24)).toBe('0');
});

test('puts the parts of a balance together', () => {
  // Subtracting a negative pending amount adds it: 100 + 30. The next line shows that a result
  // below zero is kept.
  expect(calculateCoreBalance(100n, -30n).toString()).toBe('130');
  expect(calculateCoreBalance(100n, 130n).toString()).toBe('-30');
  expect(calculateCoreBalance('', 5n).toString()).toBe('-5');
  expect(calculateTotalBalance(ONE, '', 1n).toString()).toBe('1000000000000000001');
  // The text in `human` proves that only `roziv` is added up.
  const amount = { roziv: ONE, human: 'not read' };
  expect(sumRozivAmounts([amount, { roziv: units('5'), human: '9' }])).toEqual({
    roziv: '1000000000000000005',
    human: '1.000000000000000005',
  });
  expect(sumRozivAmounts([])).toEqual({ roziv: '0', human: '0' });
});

test('compares up to the bias and splits for tickers', () => {
  // The bias itself still counts as equal: a difference of 1 passes, 2 does not. Bigints are
  // needed, as numbers can't tell these values apart.
  expect(isEqualWithBias(ONE, 1000000000000000001n, 1n)).toBe(true);
  expect(isEqualWithBias(1000000000000000002n, ONE, 1n)).toBe(false);
  // The fraction is subtracted in decimals; plain numbers would give 0.33999999999999986.
  expect(getIntegerAndFractionParts(12.34)).toEqual({ integerPart: 12, fractionPart: 0.34 });
  expect(getIntegerAndFractionParts(new BN('7'))).toEqual({ integerPart: 7, fractionPart: 0 });
  expect([fillLeadingZeroes(7, 2), fillLeadingZeroes(42, 2)]).toEqual(['07', '42']);
});

test('an amount in the wrong unit does not compile: it would be off by many powers of ten', () => {
  const typed: Tokens = '1.5';
  const text: string = '1500000000000000000';
  // @ts-expect-error Whole tokens can't be sent.
  expect(toWireAmount(typed)).toBe('1');
  // @ts-expect-error Nor can a text of unknown unit.
  expect(toWireAmount(text)).toBe(text);
  // @ts-expect-error Base units are none to convert into them.
  expect(getTokenAmount(ONE, 18).toString()).toHaveLength(37);
  // @ts-expect-error A sum keeps its unit.
  expect(getHumanAmount(new BN(typed).plus(1), 18).toNumber()).toBeLessThan(1e-17);
  // @ts-expect-error Amounts in different units can't be compared.
  expect(new BN(typed).gt(new BN(ONE))).toBe(false);
});

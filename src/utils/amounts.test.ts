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
import { BN, toWireAmount } from './decimal';

const ONE = '1000000000000000000';

test('converts between base units and whole tokens without losing or rounding a digit', () => {
  const cases: [units: string, human: string, decimals: number][] = [
    [ONE, '1', 18],
    ['1', '0.000000000000000001', 18],
    ['1', '0.000000000000000000000001', 24],
    ['123456789012345678901234567890123456789', '123456789012345.678901234567890123456789', 24],
    ['1500000', '1.5', 6],
    ['0', '0', 18],
  ];
  for (const [units, human, decimals] of cases) {
    expect(getHumanAmount(units, decimals).toFixed()).toBe(human);
    expect(getTokenAmount(human, decimals).toFixed()).toBe(units);
  }
  expect(getHumanAmount(ONE).toString()).toBe('1');
  expect(getRozivAmount(10).toString()).toBe('10000000000000000000');
});

test('prints every amount in plain digits, however large or small', () => {
  const large = getRozivAmount('1000000');
  expect([String(large), large.toJSON(), toWireAmount(large)]).toEqual(
    Array(3).fill('1000000000000000000000000'),
  );
  expect(`${getHumanAmount(1)}`).toBe('0.000000000000000001');
  expect(toWireAmount(1e21)).toBe('1000000000000000000000');
});

test('what is sent is whole units, cut, and never a guess', () => {
  expect(toWireAmount('1.999')).toBe('1');
  expect(toWireAmount('-0.5')).toBe('0');
  expect(() => toWireAmount('')).toThrow(RangeError);
  expect(() => toWireAmount(new BN(1).div(0))).toThrow(RangeError);

  expect(getAmountToSend('0.0000019', 'USDC', 6)).toBe('1');
  expect(getAmountToSend('1', 'ROZIV')).toBe(ONE);
  expect(getAmountToSend('1', 'NEAR')).toBe('1000000000000000000000000');
  expect(() => getAmountToSend('1', 'USDC')).toThrow(/USDC/);
});

test('a shown balance never exceeds the true one', () => {
  const raw = '10499999999999999999';
  expect(formatBalance(raw, 18)).toBe('10.499999999999999999');
  expect(formatBalance(raw, 18, 6)).toBe('10.499999');
  expect(formatBalance(raw, 18, 0)).toBe('10');
  expect(formatBalance('1100000000000000000000000', 18, 2)).toBe('1100000');
  expect(formatBalance('-1', 18, 2)).toBe('0');
  expect(formatBalance('', 24)).toBe('0');
});

test('puts the parts of a balance together', () => {
  expect(calculateCoreBalance('100', '-30').toString()).toBe('130');
  expect(calculateCoreBalance('100', '130').toString()).toBe('-30');
  expect(calculateCoreBalance('', '5').toString()).toBe('-5');
  expect(calculateTotalBalance(ONE, '', '1').toString()).toBe('1000000000000000001');
  const amount = { roziv: ONE, human: 'not read' };
  expect(sumRozivAmounts([amount, { roziv: '5', human: '9' }])).toEqual({
    roziv: '1000000000000000005',
    human: '1.000000000000000005',
  });
  expect(sumRozivAmounts([])).toEqual({ roziv: '0', human: '0' });
});

test('compares up to the bias and splits for tickers', () => {
  expect(isEqualWithBias(ONE, '1000000000000000001', 1)).toBe(true);
  expect(isEqualWithBias('1000000000000000002', ONE, 1)).toBe(false);
  expect(getIntegerAndFractionParts(12.34)).toEqual({ integerPart: 12, fractionPart: 0.34 });
  expect(getIntegerAndFractionParts(new BN('7'))).toEqual({ integerPart: 7, fractionPart: 0 });
  expect([fillLeadingZeroes(7, 2), fillLeadingZeroes(42, 2)]).toEqual(['07', '42']);
});

import { formattedNumber, getKey, numberOfDigits } from './amountText';
import { validate } from './validate';

test.each([
  ['', 2, false, '0'],
  ['1234', 2, false, '1,234'],
  ['1234.', 2, false, '1,234.'],
  ['1234567.891', 2, false, '1,234,567.89'],
  ['1234.5', 6, true, '1,234.500000'],
  ['0.1234567', 6, true, '0.123456'],
  ['7', 2, true, '7.00'],
  ['7.5', 0, true, '7'],
])('shows "%s" with %i places (full fraction: %s) as "%s"', (amount, precision, full, text) => {
  expect(formattedNumber(amount, precision, full)).toBe(text);
});

test('a second separator takes up room, the first and the point do not', () => {
  expect(numberOfDigits('1,234.56')).toBe(6);
  expect(numberOfDigits('1,234,567.89')).toBe(10);
});

test('a digit typed at the end leaves the others the same ones', () => {
  const keys = (text: string) => [...text].map((_, index) => getKey(index, text));
  const before = keys('1,234.5');
  const after = keys('12,345.56');
  expect(new Set(after).size).toBe(after.length);
  expect(keys('12,345').filter((key) => !keys('1,234').includes(key))).toEqual([',2', '54']);
  expect(keys('1,234.56').slice(0, before.length)).toEqual(before);
});

test.each([
  ['05', '0', 2, '5'],
  ['00', '0', 2, ''],
  ['0.5', '0.', 2, '0.5'],
  ['.', '', 2, '0.'],
  ['12,', '12', 2, '12.'],
  ['', '5', 2, ''],
  ['1.23', '1.2', 2, '1.23'],
  ['1.234', '1.23', 2, null],
  ['5.', '5', 0, null],
  ['5,', '5', 0, null],
  ['1a', '1', 2, null],
  ['-1', '1', 2, null],
  ['1.2.', '1.2', 2, null],
  ['٠٫٥', '0', 2, '0.5'],
  ['١٢', '1', 2, '12'],
  ['12345678', '1234567', 2, null],
  ['10000000', '10000000.5', 2, '10000000'],
  ['10000000.55', '10000000.5', 2, null],
  ['1,234,567.8', '', 2, '1234567.8'],
  ['1,5', '', 2, '1.5'],
  ['0,25', '0', 2, '0.25'],
  ['1,5', '', 0, null],
  ['1٫', '1', 2, '1.'],
  ['1,000', '', 6, '1000'],
  ['1,0005', '5', 6, null],
  ['1,000,5', '', 6, null],
  ['0,123', '', 6, null],
  ['1.234,5', '', 6, null],
  ['1,23,456', '', 2, null],
])('"%s" after "%s" with %i places becomes %s', (text, current, precision, amount) => {
  expect(validate(text, current, precision)).toBe(amount);
});

test('where the comma marks decimals, "1,500" may be either amount and is refused, as is a pasted "1.500"', () => {
  const read = (text: string, current = '') => validate(text, current, 6, ',');
  expect(['1,500', '1,50', '1,500.5', '1,500,000'].map((text) => read(text))).toEqual([
    null,
    '1.50',
    '1500.5',
    '1500000',
  ]);
  expect([read('1.500'), read('0.500'), read('1.500', '1.50')]).toEqual([null, '0.500', '1.500']);
});

import { createIntlCache } from 'react-intl';
import { createAppIntl } from './createAppIntl';

const cache = createIntlCache();
const format = (locale: string, defaultMessage: string, n: number, translation?: string) =>
  createAppIntl(locale, translation ? { id: translation } : {}, cache).formatMessage(
    { id: 'id', defaultMessage },
    { n, b: (parts) => `*${parts}*` },
  );

it.each([
  ['en', '{n, number, ::group-min2}', 1234, '1234'],
  ['en', '{n, number, ::group-min2}', 12345, '12,345'],
  ['de', '<b>{n, number, ::group-min2}</b> of {n, number}', 1234, '*1234* of 1.234'],
  ['en', '{n, plural, one {one} other {{n, number, ::group-min2}}}', 1234, '1234'],
  ['en', '{n, number, ::.}', 1234.4, '1,234'],
  ['en', '{n, number, ravovozod_no_digits}', 12345, '12,345'],
  // Texts without a translation: the user's figures, English plurals.
  ['en', '{n, number, ::.##}', 1500.5, '1,500.5'],
  ['de', '{n, number, ::.##}', 1500.5, '1.500,5'],
  ['ja', '{n, plural, one {day} other {days}}', 1, 'day'],
  ['fr', '{n, plural, one {day} other {days}}', 0, 'days'],
])('in %s, "%s" with %d is "%s"', (locale, text, n, shown) => {
  expect(format(locale, text, n)).toBe(shown);
});

it.each([
  ['fr', 0, 'A'],
  ['ja', 1, 'B'],
  ['ar', 1, 'A'],
  ['ar', 2, 'B'],
])('a translation follows the plural rules of %s for %d', (locale, n, shown) => {
  expect(format(locale, 'Days', n, '{n, plural, one {A} other {B}}')).toBe(shown);
});

it('writes Arabic dates and times with Latin digits, and leaves numbers alone', () => {
  const intl = createAppIntl('ar');
  // Which digits are the default differs between versions of the locale data.
  const options = { numberingSystem: 'arab', timeZone: 'UTC' };
  const moment = new Date('2025-03-14T15:09:00Z');
  for (const value of [moment, moment.getTime(), moment.toISOString()]) {
    expect(intl.formatDate(value, { ...options, day: 'numeric', month: 'short', year: 'numeric' })).toBe(
      '14 مارس 2025',
    );
  }
  expect(intl.formatTime(moment, options)).toMatch(/^3:09\sم$/);
  expect(intl.formatNumber(12, options)).toBe('١٢');
});

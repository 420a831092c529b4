/** @jest-environment node */
import type { IntlLocale } from './types';

const locales: IntlLocale[] = ['de', 'ar', 'fr', 'ja', 'es', 'pt-BR', 'en-GB', 'en'];

/**
 * The counts bring out different plural classes: Arabic has separate ones for 0, 1, 2 and 11.
 */
const getSamples = (locale: string) => {
  const number = (value: number, options: Intl.NumberFormatOptions) =>
    // Versions of the locale data differ in their blanks and in the digits of Arabic.
    new Intl.NumberFormat(locale, { ...options, numberingSystem: 'latn' }).format(value).replace(/\s/g, ' ');
  return [
    [0, 1, 1.5, 2, 11].map((count) => new Intl.PluralRules(locale).select(count)),
    number(1234567.891, { maximumFractionDigits: 2 }),
    number(0.00000123, { maximumFractionDigits: 8 }),
    number(1234, { useGrouping: 'min2' }),
    number(12345, { useGrouping: 'min2' }),
    number(1250000, { notation: 'compact' }).toLowerCase(),
    number(12.5, { style: 'currency', currency: 'USD' }),
    new Intl.NumberFormat(locale).formatToParts(12345.6).map(({ type }) => type),
    new Intl.RelativeTimeFormat(locale, { numeric: 'auto' }).format(-1, 'day'),
  ];
};

const loadPhoneSide = () => {
  // The module picks the missing parts as it loads, so each test needs a new copy that looks at
  // `Intl` as it is then.
  jest.resetModules();
  return (require('./index.native') as typeof import('./index.native')).completeIntl;
};

it('leaves an engine alone that lacks nothing', () => {
  const { NumberFormat, PluralRules } = Intl;
  loadPhoneSide()('de');
  expect(Intl.NumberFormat).toBe(NumberFormat);
  expect(Intl.PluralRules).toBe(PluralRules);
});

it('makes an engine like that of phones format as a whole one does, in the locales asked for only', () => {
  // Must be taken while Node's own `Intl` is still whole.
  const expected = locales.map(getSamples);
  // Nothing puts these back, so a test that needs the whole `Intl` has to stand before this one.
  for (const name of ['Locale', 'PluralRules', 'RelativeTimeFormat']) Reflect.deleteProperty(Intl, name);
  // `Intl.NumberFormat` itself stays, but the number check now throws and reports it as lacking.
  Reflect.deleteProperty(Intl.NumberFormat.prototype, 'formatToParts');

  const completeIntl = loadPhoneSide();
  completeIntl('de');
  // English came along as the default; nobody has asked for French yet.
  expect(Intl.NumberFormat.supportedLocalesOf(['de', 'en', 'fr'])).toEqual(['de', 'en']);
  locales.forEach((locale, index) => {
    completeIntl(locale);
    // The locale stands on both sides so that a failure names it.
    expect([locale, getSamples(locale)]).toEqual([locale, expected[index]]);
  });
});

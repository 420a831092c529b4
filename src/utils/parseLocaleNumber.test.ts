import { parseLocaleNumber } from './parseLocaleNumber';

test.each(['en', 'en-GB', 'de', 'fr', 'es', 'pt-BR', 'ja', 'en-IN', 'ar', 'ar-EG'])(
  'reads back what the %s format writes',
  (locale) => {
    const format = new Intl.NumberFormat(locale, { maximumFractionDigits: 2 });
    for (const number of [0.5, 12.35, 1234.5, 1234567.89]) {
      expect(parseLocaleNumber(format.format(number), locale)).toBe(number);
    }
  },
);

test('refuses what is no number in the locale, above all a misplaced group separator', () => {
  const cases: [text: string, locale: string, number: number][] = [
    ['1,5', 'en', NaN],
    ['1,5', 'de', 1.5],
    ['1.5', 'de', NaN],
    ['0,125', 'en', NaN],
    ['0.125', 'de', NaN],
    ['1 234,5', 'fr', 1234.5],
    ['.5', 'en', 0.5],
    ['5.', 'en', 5],
    [' -3 ', 'en', -3],
    ['1,234,56', 'en', NaN],
    ['1e5', 'en', NaN],
    ['1.2.3', 'en', NaN],
    ['12 USD', 'en', NaN],
    ['.', 'en', NaN],
    ['', 'en', NaN],
  ];
  for (const [text, locale, number] of cases) {
    expect([text, locale, parseLocaleNumber(text, locale)]).toEqual([text, locale, number]);
  }
});

import { parseAmount, toCommentAnswer, toMoneyAnswer } from './answerTexts';

it.each([
  ['12.3456', 'en', 'USD;12.3456'],
  ['1,200', 'en', 'USD;1200'],
  ['12,5', 'de', 'USD;12.5'],
  ['12,5', 'en', 'USD;12.5'],
  ['12.5', 'de', 'USD;12.5'],
  ['1.250', 'de', 'USD;1250'],
  ['1,2345', 'en', ''],
  ['١٢٫٥', 'en', 'USD;12.5'],
  ['١٢٣٤', 'de', 'USD;1234'],
  ['12.5', 'ar-EG', 'USD;12.5'],
  ['0.0000001', 'en', 'USD;1e-7'],
  ['0', 'en', ''],
  ['-3', 'en', ''],
  ['twelve', 'en', ''],
  [' ', 'en', ''],
])('hands over %j in %s as %j', (text, locale, answer) => {
  expect(toMoneyAnswer(parseAmount(text, locale), 'USD')).toBe(answer);
});

it.each([
  ['1,2', 'en', '1,234', NaN],
  ['1.2', 'de', '1.234,5', NaN],
  ['12,5', 'en', '12.35', 12.5],
])(
  'takes no sign that may be left of a group for a decimal one (%j in %s, of %j)',
  (text, locale, written, amount) => {
    expect(parseAmount(text, locale, written)).toBe(amount);
  },
);

it('takes no blanks for a comment', () => {
  expect([toCommentAnswer('  '), toCommentAnswer(' so ')]).toEqual(['', ' so ']);
});

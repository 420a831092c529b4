import { parseAmount, toCommentAnswer, toMoneyAnswer } from './answerTexts';

it.each([
  ['12.3456', 'en', 'USD;12.3456'],
  ['1,200', 'en', 'USD;1200'],
  ['12,5', 'de', 'USD;12.5'],
  ['0.0000001', 'en', 'USD;1e-7'],
  ['0', 'en', ''],
  ['-3', 'en', ''],
  ['twelve', 'en', ''],
  [' ', 'en', ''],
])('hands over %j in %s as %j', (text, locale, answer) => {
  expect(toMoneyAnswer(parseAmount(text, locale), 'USD')).toBe(answer);
});

it('takes no blanks for a comment', () => {
  expect([toCommentAnswer('  '), toCommentAnswer(' so ')]).toEqual(['', ' so ']);
});

import { base58 } from '@scure/base';
import { detectLoginOption } from './loginOptions';
import { SeedPhraseValidation, canLogin, getSeedPhraseValidation } from './seedPhrase';

const words = (count: number) => Array(count).fill('word').join(' ');
const keyOf = (length: number) => base58.encode(new Uint8Array(length).fill(200));

test.each<[string, loose: string, strict?: string]>([
  ['Jo', 'ravovozod_username'],
  [`a${'._'.repeat(12)}9`, 'ravovozod_username'],
  ['j', 'unknown'],
  ['a'.repeat(27), 'unknown'],
  ['_jo', 'unknown'],
  ['jo.', 'unknown'],
  ['jo-jo', 'unknown'],
  [words(12).toUpperCase(), 'seed_phrase'],
  [words(11), 'unknown'],
  [words(13), 'unknown'],
  [keyOf(64), 'private_key'],
  [`ed25519:${keyOf(64)}`, 'private_key'],
  [keyOf(63), 'private_key', 'unknown'],
  [keyOf(65), 'private_key', 'unknown'],
  [keyOf(64).slice(0, 83), 'unknown'],
  [`0${keyOf(64).slice(1)}`, 'unknown'],
])('"%s" is taken for %s', (...[text, loose, strict = loose]) => {
  expect([detectLoginOption(text, false), detectLoginOption(text, true)]).toEqual([loose, strict]);
});

test.each<[string, keyof typeof SeedPhraseValidation]>([
  [words(12), 'VALID'],
  [`${words(12)} `, 'WRONG'],
  [` ${words(11)}`, 'WRONG'],
  [`${words(11)} Word`, 'WRONG'],
  [`${words(11)}\nword`, 'WRONG'],
  [words(13), 'TOO_MANY_WORDS'],
  [`${words(13)} `, 'WRONG'],
  [`${words(13)}  word`, 'DOUBLE_SPACES'],
])('the form of "%s" is %s', (text, form) => {
  expect(SeedPhraseValidation[getSeedPhraseValidation(text)]).toBe(form);
});

test.each([
  { count: 13, age: 0, limit: 15, isAllowed: true },
  { count: 14, age: 60, limit: 15, isAllowed: false },
  { count: 14, age: 61, limit: 15, isAllowed: true },
  { count: 14, age: -3600, limit: 15, isAllowed: true },
  { count: 0, age: 0, limit: 1, isAllowed: true },
  { count: 1, age: 0, limit: 1, isAllowed: false },
])('$count attempts, $age s old, of $limit: allowed is $isAllowed', ({ count, age, limit, isAllowed }) => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1_000_000_900);
  expect(canLogin(Array(count).fill(1_000_000 - age), limit)).toBe(isAllowed);
  now.mockRestore();
});

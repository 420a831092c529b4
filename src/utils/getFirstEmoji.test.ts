/*
 * Samples cover joined emoji, flags, keycaps and bare digits, which do not count.
 */
import { getFirstEmoji } from './getFirstEmoji';

it.each([
  ['Mia 2 #1', undefined],
  ['run 🏃🏽‍♀️🔥', '🏃🏽‍♀️'],
  ['🇩🇪🇫🇷', '🇩🇪'],
  ['no. 1️⃣', '1️⃣'],
  ['a ❤️ b', '❤️'],
])('finds in "%s" %s', (text, emoji) => {
  expect(getFirstEmoji(text)).toBe(emoji);
});

/** @jest-environment node */
import { checkTranslations, getUntranslated, inOrder } from './checkTranslations';

const english =
  'Send <Bold>{roziv}{amount, number, ::.##}</Bold> $ROZIV{br}in {n} {n, plural, one {day} other {days}}';
/**
 * The pieces stand in another order, {nbsp} is new and {br} is gone. checkTranslations() compares
 * sets of pieces and leaves out br and nbsp, so both texts yield the same six.
 */
const german =
  'In {n}{nbsp}{n, plural, one {Tag} other {Tagen}} <Bold>{roziv}{amount, number, ::.##}</Bold> $ROZIV senden';
const check = (text: string) =>
  checkTranslations({ send: english }, { send: text }).map(([, problem]) => problem);

it('lets a translation move its pieces and break its lines elsewhere', () => {
  expect(check(german)).toEqual([]);
  expect(check(german.replace('$ROZIV', '\u200E$ROZIV\u200E{br}{br}'))).toEqual([]);
});

it.each([
  ['{amount,', '{betrag,', 'has {betrag, number, ::.##}, which the English text lacks'],
  ['::.##', '::.00', 'lacks {amount, number, ::.##}'],
  ['{roziv}', '', 'lacks {roziv}'],
  [/Bold/g, 'Fett', 'lacks <Bold>'],
  ['</Bold>', '', 'does not parse'],
  ['{n, plural, one {Tag} other {Tagen}}', 'Tagen', 'lacks {n, plural}'],
  ['one {Tag}', 'one {Tag} two {Tage}', 'exactly the branches one and other'],
  ['{Tagen}', '{Tagen {m}}', 'has {m}'],
  ['$ROZIV', 'Roziv', 'lacks $ROZIV'],
  ['In {n}', "D'{n}", 'only between letters'],
  [german, '', 'is no text'],
])('refuses %s as "%s"', (piece, other, problem) => {
  // Only a part of the joined problems has to match, since one edit can cause two: "{betrag,"
  // brings in a foreign argument and also loses {amount, number, ::.##}. A string is replaced
  // once, so renaming both Bold tags takes a regular expression.
  expect(check(german.replace(piece, other)).join('\n')).toContain(problem);
});

// The order is compared as one string because toEqual() ignores the order of an object's keys.
it('orders a catalogue without losing an entry, and names unused and missing ones', () => {
  const texts = { a: 'A', b: 'B', c: 'C' };
  const catalogue = { moved: 'M', c: 'Z', a: 'X' };
  expect(Object.entries(inOrder(texts, catalogue)).join(' ')).toBe('a,X c,Z moved,M');
  expect(checkTranslations(texts, catalogue)).toEqual([['moved', 'no message has this id']]);
  expect(getUntranslated(texts, catalogue)).toEqual({ b: 'B' });
});

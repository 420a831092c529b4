/*
 * Pins the colours and lengths that a button's options lead to, by calling the functions of `look`
 * without drawing anything. Each row of the table gives type, colour and disabled state, then the
 * expected label and the two ends of the fill. The other tests cover the lengths.
 */
import { Colors } from '../Colors';
import { getBackgroundColor, getBorderRadius, getPaddingSize, getTextColor } from './look';
import { ButtonColor, ButtonType } from './options';

const { COLOURED, WHITE, SEMIWHITE, DARK } = ButtonColor;
const { PRIMARY, SECONDARY, TERTIARY } = ButtonType;
const flat = (color: string) => [color, color];

it.each([
  [PRIMARY, COLOURED, false, Colors.white, ['#A51294', Colors.pink]],
  [PRIMARY, COLOURED, true, Colors.white60, flat(Colors.darkPurple30)],
  [SECONDARY, COLOURED, false, Colors.white, [Colors.darkPurple, Colors.mediumPurple]],
  [PRIMARY, WHITE, false, Colors.darkPurple, flat(Colors.white)],
  [PRIMARY, WHITE, true, '#151127', flat(Colors.white30)],
  [SECONDARY, WHITE, true, Colors.white60, flat(Colors.white10)],
  [SECONDARY, SEMIWHITE, true, Colors.white60, flat(Colors.white30)],
  [PRIMARY, DARK, true, Colors.white60, flat(Colors.darkPurple10)],
  [TERTIARY, WHITE, false, Colors.white60, flat('transparent')],
])('colours a button that is %s, %s, disabled %s', (type, color, disabled, label, background) => {
  expect(getTextColor(type, color, disabled)).toBe(label);
  expect(getBackgroundColor(type, color, disabled)).toEqual(background);
});

it('pads a button by its size unless told otherwise', () => {
  // A padding that is asked for wins over the size: the big button gets 8 here, not its usual 24.
  expect([getPaddingSize(true), getPaddingSize(false), getPaddingSize(true, 'small')]).toEqual([24, 12, 8]);
});

it('falls back to the usual shape for values that it does not know', () => {
  // `as never` gets a wrong value past the type check. The unknown padding gives 12 even on a big
  // button, because the size decides only when no padding is given.
  expect([getBorderRadius('round' as never), getPaddingSize(true, 'huge' as never)]).toEqual([24, 12]);
});

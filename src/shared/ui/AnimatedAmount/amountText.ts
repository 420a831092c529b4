import type { Tokens } from 'src/utils/decimal';

import type { IntlShape } from 'react-intl';
import { getDecimalSign } from 'src/utils/getDecimalSign';

const SEPARATOR = ',';
const POINT = '.';

/** Groups the whole part by thousands and cuts the fraction; `fullFraction` fills it up with zeros. */
export function formattedNumber(amount: Tokens, precision: number, fullFraction: boolean): string {
  const [whole = '', fraction = ''] = (amount || '0').split(POINT);
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, SEPARATOR);
  // A point just typed stays in sight before the first digit follows it.
  const hasFraction = fraction !== '' || amount.endsWith(POINT) || fullFraction;
  if (!hasFraction || precision === 0) return grouped;
  const digits = fullFraction ? fraction + '0'.repeat(precision) : fraction;
  return grouped + (POINT + digits).slice(0, 1 + precision);
}

/** What is drawn for the separator and the point. Where a comma marks decimals, "1,000" would read as one. */
export const getSigns = (intl: IntlShape): Partial<Record<string, string>> =>
  getDecimalSign(intl) === ',' ? { [POINT]: ',', [SEPARATOR]: intl.formatNumber(10_000).charAt(2) } : {};

/** How many characters take up room: the point and one separator are too narrow to count. */
export const numberOfDigits = (text: string) => text.replace(POINT, '').replace(SEPARATOR, '').length;

/**
 * What makes a character the same one after a change. Digits are counted without the separators, so that a
 * digit typed at the end leaves all others in place although the separators move.
 */
export function getKey(index: number, text: string): string {
  const character = text[index] ?? '';
  if (character === SEPARATOR) return SEPARATOR + index;
  return character + text.slice(0, index).replaceAll(SEPARATOR, '').length;
}

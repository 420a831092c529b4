import { convertArabicToLatin } from 'src/utils/convertArabicToLatin';
import { BN } from 'src/utils/decimal';

const LARGEST_TYPED_AMOUNT = 9_999_999;
const GROUPED = /^[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/;
/** Fifteen hundred to some, one and a half to others. */
const AMBIGUOUS = /^\d+,\d{3}$/;
const AMBIGUOUS_WHEN_PASTED = /^[1-9]\d{0,2}\.\d{3}$/;

const patterns = new Map<number, RegExp>();

function getPattern(precision: number): RegExp {
  let pattern = patterns.get(precision);
  if (!pattern) {
    pattern = precision > 0 ? new RegExp(`^(\\d+(\\.\\d{0,${precision}})?)?$`) : /^\d*$/;
    patterns.set(precision, pattern);
  }
  return pattern;
}

/** Many keypads have a comma or the Arabic sign as their decimal key. No comma groups fewer than three digits. */
const readPoint = (text: string) =>
  text
    .replace(/,$|\u066B/, '.')
    .replace(/^(\d*),(\d\d?)$/, '$1.$2')
    .replace(/^\./, '0.');

const dropLeadingZeros = (text: string) => (/^0\d/.test(text) ? text.replace(/^0+/, '') : text);

/** The amount that a changed text stands for, or null when the change is refused. */
export function validate(
  text: string,
  currentAmount: string,
  precision: number,
  decimalSign = '.',
): string | null {
  const typed = dropLeadingZeros(readPoint(convertArabicToLatin(text)));
  // Only a comma that surely groups thousands may be left out.
  if (typed.includes(',') && !GROUPED.test(typed)) return null;
  if (decimalSign === ',') {
    const isPasted = text.length > currentAmount.length + 1;
    if (AMBIGUOUS.test(typed) || (isPasted && AMBIGUOUS_WHEN_PASTED.test(typed))) return null;
  }
  const amount = typed.replaceAll(',', '');
  if (!getPattern(precision).test(amount)) return null;
  const value = new BN(amount || 0);
  // An amount above the bound that the caller set may be shortened, but not raised.
  const isWithinBounds = value.lte(LARGEST_TYPED_AMOUNT) || value.lte(currentAmount.replaceAll(',', '') || 0);
  return isWithinBounds ? amount : null;
}

import { convertArabicToLatin } from 'src/utils/convertArabicToLatin';
import { parseLocaleNumber } from 'src/utils/parseLocaleNumber';

/** A comment of blanks is none. */
export const toCommentAnswer = (text: string): string => (text.trim() ? text : '');

/**
 * NaN unless the text is an amount. Keypads may have other digits, and another decimal sign, than the app's language. But a
 * sign of `written`, the text that the field has made of its last amount, may be left of a group of thousands.
 */
export function parseAmount(text: string, locale: string, written = ''): number {
  const typed = convertArabicToLatin(text.trim());
  const amount = parseLocaleNumber(typed, locale);
  if (!Number.isNaN(amount)) return amount;
  const [, whole, sign, fraction] = /^(\d*)([.,\u066B])(\d\d?)$/.exec(typed) ?? [];
  return sign && !written.includes(sign) ? Number(`${whole}.${fraction}`) : NaN;
}

/** An amount of money as it is sent, such as "USD;12.5"; empty unless there is one above 0. */
export const toMoneyAnswer = (amount: number, currency: string): string =>
  amount > 0 && Number.isFinite(amount) ? `${currency};${amount}` : '';

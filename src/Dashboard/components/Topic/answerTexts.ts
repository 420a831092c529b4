import { parseLocaleNumber } from 'src/utils/parseLocaleNumber';

/** A comment of blanks is none. */
export const toCommentAnswer = (text: string): string => (text.trim() ? text : '');

/** NaN unless the text is an amount. */
export const parseAmount = (text: string, locale: string): number =>
  text.trim() ? parseLocaleNumber(text, locale) : NaN;

/** An amount of money as it is sent, such as "USD;12.5"; empty unless there is one above 0. */
export const toMoneyAnswer = (amount: number, currency: string): string =>
  amount > 0 && Number.isFinite(amount) ? `${currency};${amount}` : '';

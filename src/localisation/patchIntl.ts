/*
 * Wraps the date and time formatters of one intl object in place, so its holders get the converted
 * digits too.
 */
import type { IntlShape } from 'react-intl';
import { convertArabicToLatin } from 'src/utils/convertArabicToLatin';
import { SupportedLocale } from './SupportedLocale';

/** Gives dates and times Latin digits in Arabic. Once for each object. */
export function patchIntl(intl: IntlShape): void {
  const patched = Object.assign(intl, {
    originalFormatDate: intl.formatDate,
    originalFormatTime: intl.formatTime,
  });
  const convert = (text: string) => (intl.locale === SupportedLocale.ar ? convertArabicToLatin(text) : text);

  // An undefined value is passed on as it is, since new Date(undefined) would be an invalid date.
  intl.formatDate = (value, options) =>
    convert(
      patched.originalFormatDate(value === undefined ? value : new Date(value as string | number), options),
    );
  intl.formatTime = (value, options) => convert(patched.originalFormatTime(value, options));
}

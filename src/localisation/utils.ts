import { setDefaultOptions } from 'date-fns';
import { locales } from 'platform/locales';
import { getLocaleFiles } from './localeFiles';
import * as matchers from './matchLocales';
import { FallbackLocales, SupportedLocale } from './SupportedLocale';

export { completeIntl as loadPolyfills } from 'platform/intl';
export { SupportedLocale };

// A change of the phone's languages takes effect at the next start.
const preferredLanguages = locales.getLanguageTags();

export const fetchPreferredLanguages = () => preferredLanguages;

export const getSupportedLocales = (requested: readonly string[]) =>
  matchers.matchSupportedLocales(requested, Object.values(SupportedLocale), FallbackLocales);

export const getSuitableLocale = (preferred: readonly string[], supported: readonly SupportedLocale[]) =>
  matchers.getSuitableLocale(preferred, supported, FallbackLocales, SupportedLocale.default);

/** The catalogue of a locale whose files have been fetched. The default locale has none. */
export const getMessagesForLocale = (locale: string) => getLocaleFiles(locale)?.catalogue ?? {};

/** From now on the date library speaks this language, anywhere in the app. */
export const loadDateLocaleData = (locale: SupportedLocale) =>
  setDefaultOptions({ locale: getLocaleFiles(locale)?.dates });

import type { Locale } from 'date-fns';
import { ErrorReporter } from 'src/shared/errorReporter';
import type { SupportedLocale } from './SupportedLocale';

interface LocaleFiles {
  catalogue: Record<string, string>;
  /** The date library has English built in. */
  dates?: Locale;
}

const loaders: Record<Exclude<SupportedLocale, 'en'>, () => Promise<LocaleFiles>> = {
  'pt-BR': () => import('./locales/pt_BR'),
  es: () => import('./locales/es'),
  ja: () => import('./locales/ja'),
  fr: () => import('./locales/fr'),
  de: () => import('./locales/de'),
  'en-GB': () => import('./locales/en_GB'),
  ar: () => import('./locales/ar'),
};

const kept = new Map<string, LocaleFiles>([['en', { catalogue: {} }]]);

/** What has been fetched for a locale. */
export const getLocaleFiles = (locale: string) => kept.get(locale);

/** Each locale is a file of its own in the browser. Never fails: without its file, a locale shows English texts. */
export async function fetchLocaleFiles(locale: SupportedLocale): Promise<void> {
  if (locale === 'en' || kept.has(locale)) return;
  try {
    kept.set(locale, await loaders[locale]());
  } catch (error) {
    ErrorReporter.reportException(error);
  }
}

import type { Fallbacks } from './matchLocales';

/** The locales that have texts, spelt as phones spell their language tags. */
export const SupportedLocale = {
  default: 'en',
  pt_BR: 'pt-BR',
  es: 'es',
  ja: 'ja',
  fr: 'fr',
  de: 'de',
  en_GB: 'en-GB',
  ar: 'ar',
} as const;
export type SupportedLocale = (typeof SupportedLocale)[keyof typeof SupportedLocale];

/** A bare language serves all its regions by itself; its entry lets the server's list name it with a region. */
export const FallbackLocales: Fallbacks<SupportedLocale> = {
  en: ['en-US'],
  // These write the day before the month.
  'en-GB': ['en-AU', 'en-IE', 'en-IN', 'en-KE', 'en-NG', 'en-NZ', 'en-SG', 'en-ZA'],
  'pt-BR': ['pt', 'pt-AO', 'pt-MZ', 'pt-PT'],
  es: ['es-ES', 'es-419'],
  ja: ['ja-JP'],
  fr: ['fr-FR'],
  de: ['de-DE'],
};

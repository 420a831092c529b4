export type IntlLocale = 'en' | 'en-GB' | 'pt-BR' | 'es' | 'ja' | 'fr' | 'de' | 'ar';

/** Supplies at once what the script engine's `Intl` lacks for plurals, numbers and relative times in a locale. */
export type CompleteIntl = (locale: IntlLocale) => void;

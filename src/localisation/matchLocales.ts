/** For a locale, the further language tags that it serves. */
export type Fallbacks<Locale extends string> = Partial<Record<Locale, readonly string[]>>;

const getLanguage = (tag: string) => tag.split('-')[0];

/** The known locales that the requested tags name, by their own tag or one that they serve. */
export function matchSupportedLocales<Locale extends string>(
  requested: readonly string[],
  known: readonly Locale[],
  fallbacks: Fallbacks<Locale>,
): Locale[] {
  const serving = Object.keys(fallbacks) as Locale[];
  return requested.flatMap(
    (tag) =>
      known.find((locale) => locale === tag) ??
      serving.find((locale) => fallbacks[locale]?.includes(tag)) ??
      [],
  );
}

/** The best locale for the first preferred tag that any serves: a weak match of it beats a full one of the next. */
export function getSuitableLocale<Locale extends string>(
  preferred: readonly string[] | undefined,
  supported: readonly Locale[],
  fallbacks: Fallbacks<Locale>,
  defaultLocale: Locale,
): Locale {
  for (const tag of preferred ?? []) {
    const match =
      supported.find((locale) => locale === tag) ??
      supported.find((locale) => fallbacks[locale]?.includes(tag)) ??
      supported.find((locale) => locale === getLanguage(tag) || getLanguage(locale) === tag);
    if (match) return match;
  }
  return defaultLocale;
}

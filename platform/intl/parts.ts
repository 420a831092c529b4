/*
 * Lists the pieces of `Intl` that can be filled in, each with a test for its presence, a loader
 * for its polyfill and, where language matters, loaders for locale data. The `require` calls stand
 * inside functions, so a polyfill runs only when its loader is called. The list runs from locale
 * names through plurals to numbers and relative times, and must be installed in that order.
 */
import type { IntlLocale } from './types';

/** A part of `Intl` that a script engine may lack. The bundler needs each path written out. */
export interface IntlPart {
  isPresent(): boolean;
  install(): void;
  /**
   * Call a loader only after `install`: the data registers with the polyfill, and an engine's own
   * formatter has no place for it.
   */
  data?: Record<IntlLocale, () => void>;
}

/** Hermes formats plain numbers, but by system it lacks short forms, parts, and grouping from five digits on. */
function hasWholeNumberFormat() {
  const format = (options: Intl.NumberFormatOptions, value: number) =>
    new Intl.NumberFormat('en', options).format(value);
  // An engine that ignores an option gives another text: 1200 without `compact` is "1,200", and
  // 1234 without `min2` is "1,234". The three parts of 1.5 are integer, decimal point and
  // fraction.
  try {
    return (
      format({ notation: 'compact' }, 1200) === '1.2K' &&
      format({ useGrouping: 'min2' }, 1234) === '1234' &&
      new Intl.NumberFormat('en').formatToParts(1.5).length === 3
    );
  } catch {
    // A missing `formatToParts` throws, which counts as lacking too.
    return false;
  }
}

/** Each needs those before it. */
export const parts: IntlPart[] = [
  {
    isPresent: () => 'getCanonicalLocales' in Intl,
    install: () => require('@formatjs/intl-getcanonicallocales/polyfill-force.js'),
  },
  {
    isPresent: () => 'Locale' in Intl,
    install: () => require('@formatjs/intl-locale/polyfill-force.js'),
  },
  {
    isPresent: () => 'PluralRules' in Intl,
    install: () => require('@formatjs/intl-pluralrules/polyfill-force.js'),
    data: {
      // British English has the same plural rules, so it shares this file; numbers and relative
      // times have their own `en-GB` data. Plain `pt` is Brazilian Portuguese.
      en: () => require('@formatjs/intl-pluralrules/locale-data/en.js'),
      'en-GB': () => require('@formatjs/intl-pluralrules/locale-data/en.js'),
      'pt-BR': () => require('@formatjs/intl-pluralrules/locale-data/pt.js'),
      es: () => require('@formatjs/intl-pluralrules/locale-data/es.js'),
      ja: () => require('@formatjs/intl-pluralrules/locale-data/ja.js'),
      fr: () => require('@formatjs/intl-pluralrules/locale-data/fr.js'),
      de: () => require('@formatjs/intl-pluralrules/locale-data/de.js'),
      ar: () => require('@formatjs/intl-pluralrules/locale-data/ar.js'),
    },
  },
  {
    isPresent: hasWholeNumberFormat,
    // The forced variant replaces the `Intl.NumberFormat` that is there, since `isPresent` has
    // already found it wanting.
    install: () => require('@formatjs/intl-numberformat/polyfill-force.js'),
    data: {
      en: () => require('@formatjs/intl-numberformat/locale-data/en.js'),
      'en-GB': () => require('@formatjs/intl-numberformat/locale-data/en-GB.js'),
      'pt-BR': () => require('@formatjs/intl-numberformat/locale-data/pt.js'),
      es: () => require('@formatjs/intl-numberformat/locale-data/es.js'),
      ja: () => require('@formatjs/intl-numberformat/locale-data/ja.js'),
      fr: () => require('@formatjs/intl-numberformat/locale-data/fr.js'),
      de: () => require('@formatjs/intl-numberformat/locale-data/de.js'),
      ar: () => require('@formatjs/intl-numberformat/locale-data/ar.js'),
    },
  },
  {
    isPresent: () => 'RelativeTimeFormat' in Intl,
    install: () => require('@formatjs/intl-relativetimeformat/polyfill-force.js'),
    data: {
      en: () => require('@formatjs/intl-relativetimeformat/locale-data/en.js'),
      'en-GB': () => require('@formatjs/intl-relativetimeformat/locale-data/en-GB.js'),
      'pt-BR': () => require('@formatjs/intl-relativetimeformat/locale-data/pt.js'),
      es: () => require('@formatjs/intl-relativetimeformat/locale-data/es.js'),
      ja: () => require('@formatjs/intl-relativetimeformat/locale-data/ja.js'),
      fr: () => require('@formatjs/intl-relativetimeformat/locale-data/fr.js'),
      de: () => require('@formatjs/intl-relativetimeformat/locale-data/de.js'),
      ar: () => require('@formatjs/intl-relativetimeformat/locale-data/ar.js'),
    },
  },
];

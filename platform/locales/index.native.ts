import { getCalendars, getLocales } from 'expo-localization';
import { I18nManager } from 'react-native';
import type { Locales } from './types';

// Left is left in every language, as in a browser: what follows the layout says "start" and "end". Phones take it from
// the next start on, like the direction itself.
I18nManager.swapLeftAndRightInRTL(false);

/** Since Android 14 a tag may go on with the user's first day of the week and units, as "pt-BR-u-fw-mon-mu-celsius". */
const withoutHabits = (tag: string) => tag.replace(/-u-.*/, '');

export const locales: Locales = {
  getLanguageTags: () => getLocales().map((locale) => withoutHabits(locale.languageTag)),
  getRegion: () => getLocales()[0]?.regionCode ?? undefined,
  getTimeZone: () => getCalendars()[0]?.timeZone ?? 'UTC',
  isRTL: () => I18nManager.isRTL,
  forceRTL(isRTL) {
    // An Arabic phone would mirror the app in any language for which this isn't forbidden.
    I18nManager.allowRTL(isRTL);
    I18nManager.forceRTL(isRTL);
  },
  noteLanguage() {},
};

import type { Locales } from './types';

// Read while the app loads, before the key-value store is open.
const FORCED_KEY = 'roziv/layout_direction';
const LANGUAGE_KEY = 'roziv/language_direction';
const isRTL = (localStorage.getItem(FORCED_KEY) ?? localStorage.getItem(LANGUAGE_KEY)) === 'rtl';
const keepDirection = (key: string, toRight: boolean) => localStorage.setItem(key, toRight ? 'rtl' : 'ltr');

/** Every request asks, and the browser builds a whole date format to answer. */
const ZONE_KEPT_MS = 10_000;
let zone: { name: string; readAt: number } | undefined;

function getTimeZone(): string {
  if (!zone || Math.abs(Date.now() - zone.readAt) > ZONE_KEPT_MS) {
    zone = { name: Intl.DateTimeFormat().resolvedOptions().timeZone, readAt: Date.now() };
  }
  return zone.name;
}

export const locales: Locales = {
  getLanguageTags: () => [...navigator.languages],
  getRegion: () => /-([A-Z]{2})\b/.exec(navigator.language)?.[1],
  getTimeZone,
  isRTL: () => isRTL,
  forceRTL: (toRight) => keepDirection(FORCED_KEY, toRight),
  noteLanguage(language) {
    try {
      keepDirection(LANGUAGE_KEY, language.isRTL);
    } catch {
      // The browser has no room: the next page starts as this one did.
    }
  },
};

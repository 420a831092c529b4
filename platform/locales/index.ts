import type { Locales } from './types';

// Read while the app loads, before the key-value store is open.
const DIRECTION_KEY = 'roziv/layout_direction';
const isRTL = localStorage.getItem(DIRECTION_KEY) === 'rtl';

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
  forceRTL: (toRight) => localStorage.setItem(DIRECTION_KEY, toRight ? 'rtl' : 'ltr'),
};

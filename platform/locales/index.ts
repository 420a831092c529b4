import type { Locales } from './types';

// Read while the app loads, before the key-value store is open.
const DIRECTION_KEY = 'roziv/layout_direction';
const isRTL = localStorage.getItem(DIRECTION_KEY) === 'rtl';

export const locales: Locales = {
  getLanguageTags: () => [...navigator.languages],
  getRegion: () => /-([A-Z]{2})\b/.exec(navigator.language)?.[1],
  getTimeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
  isRTL: () => isRTL,
  forceRTL: (toRight) => localStorage.setItem(DIRECTION_KEY, toRight ? 'rtl' : 'ltr'),
};

import { locales } from 'platform/locales';

/** For a row that runs from left to right in every language, as the digits of a number do. */
export const leftToRight = { direction: 'ltr' } as const;

/** For what reads as the language does, but stands in such a row or in a window of its own. */
export const ownDirection = { direction: locales.isRTL() ? 'rtl' : 'ltr' } as const;

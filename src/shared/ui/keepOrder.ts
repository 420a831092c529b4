import { locales } from 'platform/locales';

/** Keeps together what a right-to-left line would tear apart, such as the two halves of "12.00 US$". */
export const keepOrder = (text: string) => (locales.isRTL() ? `\u2066${text}\u2069` : text);

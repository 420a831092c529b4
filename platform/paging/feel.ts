import { locales } from '../locales';

/** To where the next page lies: 1 is to the right. */
export const PAGING_DIRECTION = locales.isRTL() ? -1 : 1;

/** A fling goes on for about so many seconds. */
export const COASTING = 0.25;

/** Milliseconds from letting go to rest. */
export const SETTLING_TIME = 320;

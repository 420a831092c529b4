import type { World } from './World';

// In milliseconds, as the world's clock counts.
export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
export const YEAR = 365 * DAY;

/** A moment as servers write it: in seconds since the epoch. */
export const inSeconds = (time: number) => Math.floor(time / 1000);

export const daysFromNow = ({ clock }: World, days: number) => inSeconds(clock.now() + days * DAY);

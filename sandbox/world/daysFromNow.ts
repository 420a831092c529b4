import type { World } from './World';

/** A moment as servers write it: in seconds since the epoch. */
export const daysFromNow = ({ clock }: World, days: number) => Math.floor(clock.now() / 1000 + days * 86_400);

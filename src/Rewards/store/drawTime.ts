import { differenceInDays } from 'date-fns/differenceInDays';
import { wallClockDays } from 'src/utils/wallClockDays';
import type { RewardOffer } from './types';

type Draw = Pick<RewardOffer, 'prizedraw'>;

const MINUTE = 60_000;

const WITHOUT_ZONE = /T[\d:.]+$/;

/** The instant of a draw, given as its offer or as its date. */
export function getDrawTime(draw: Draw | string | null | undefined): number | undefined {
  const date = typeof draw === 'string' ? draw : draw?.prizedraw?.prizedraw_at;
  if (!date) return undefined;
  const time = Date.parse(WITHOUT_ZONE.test(date) ? `${date}Z` : date);
  return Number.isNaN(time) ? undefined : time;
}

/** Compares instants: the wall clock goes back and forth twice a year. */
export const isRewardExpired = (offer: Draw): boolean => Date.now() > (getDrawTime(offer) ?? Infinity);

/** Days on the user's wall clock, as a fraction; negative before the draw. For showing, not for deciding. */
export function passedDaysFromPrizedraw(draw?: Draw | string | null): number | undefined {
  const time = getDrawTime(draw);
  return time === undefined ? undefined : wallClockDays(time, Date.now());
}

/** `hours` are all the hours left, `minutes` those within the hour. */
export function timeToPrizedraw(offer: Draw) {
  const time = getDrawTime(offer);
  if (time === undefined) return undefined;
  const now = Date.now();
  const minutes = Math.trunc((time - now) / MINUTE);
  return { days: differenceInDays(time, now), hours: Math.trunc(minutes / 60), minutes: minutes % 60 };
}

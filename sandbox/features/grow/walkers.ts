import { getDayOfYear } from 'date-fns/getDayOfYear';
import { lightFormat } from 'date-fns/lightFormat';
import { startOfDay } from 'date-fns/startOfDay';
import { DAY } from '../../world/time';

/** Somebody whose steps are verified. Days are those of this machine's calendar. */
export interface Walker {
  /** Steps of a usual day; single days lie around it. */
  usual: number;
  /** Exact steps by date, "YYYY-MM-DD". */
  days?: Record<string, number>;
}

export const dateOf = (time: number | Date) => lightFormat(time, 'yyyy-MM-dd');

/** The steps of the day that holds `time`, as far as they have been walked by `now`. */
export function stepsOn(walker: Walker | undefined, time: number | Date, now: number): number {
  const exact = walker?.days?.[dateOf(time)];
  if (!walker || exact !== undefined) return exact ?? 0;
  const day = getDayOfYear(time);
  const mood = 1 + 0.3 * Math.sin(day * 2.3) + 0.15 * Math.sin(day / 29);
  const walked = Math.min(Math.max((now - startOfDay(time).getTime()) / DAY, 0), 1);
  return Math.round(walker.usual * mood * walked);
}

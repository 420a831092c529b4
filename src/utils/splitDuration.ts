import { fillLeadingZeroes } from './amounts';

/** The figures of a countdown. Minutes and seconds have two digits; `hours` are those beyond the days. */
export const splitDuration = (seconds: number) => ({
  days: Math.floor(seconds / 86_400),
  allHours: Math.floor(seconds / 3600),
  hours: Math.floor(seconds / 3600) % 24,
  minutes: fillLeadingZeroes(Math.floor(seconds / 60) % 60, 2),
  seconds: fillLeadingZeroes(Math.floor(seconds) % 60, 2),
});

/*
 * Puts a product's term into words, in one unit only. The unit is found in a list ordered by
 * length, and its name then selects both the message and the placeholder to fill.
 */
import { useIntl } from 'react-intl';

/**
 * The keys, the placeholders and the names in `UNITS` have to agree: a unit `days` needs `days`,
 * `daysShort` and a placeholder `{days}`.
 */
const messages = {
  seconds: {
    id: 'Grow.hooks.useDurationOfProduct.seconds',
    defaultMessage: '{seconds} {seconds, plural, one {second} other {seconds}}',
  },
  secondsShort: { id: 'Grow.hooks.useDurationOfProduct.secondsShort', defaultMessage: '{seconds}sec' },
  minutes: {
    id: 'Grow.hooks.useDurationOfProduct.minutes',
    defaultMessage: '{minutes} {minutes, plural, one {minute} other {minutes}}',
  },
  minutesShort: { id: 'Grow.hooks.useDurationOfProduct.minutesShort', defaultMessage: '{minutes}min' },
  hours: {
    id: 'Grow.hooks.useDurationOfProduct.hours',
    defaultMessage: '{hours} {hours, plural, one {hour} other {hours}}',
  },
  hoursShort: { id: 'Grow.hooks.useDurationOfProduct.hoursShort', defaultMessage: '{hours}h' },
  days: {
    id: 'Grow.hooks.useDurationOfProduct.days',
    defaultMessage: '{days} {days, plural, one {day} other {days}}',
  },
  daysShort: { id: 'Grow.hooks.useDurationOfProduct.daysShort', defaultMessage: '{days}d' },
  months: {
    id: 'Grow.hooks.useDurationOfProduct.months',
    defaultMessage: '{months} {months, plural, one {month} other {months}}',
  },
  monthsShort: { id: 'Grow.hooks.useDurationOfProduct.monthsShort', defaultMessage: '{months}mo' },
};

/** In seconds, the longest first. */
const UNITS = [
  ['months', 30 * 86_400],
  ['days', 86_400],
  ['hours', 3600],
  ['minutes', 60],
] as const;

/** A product's term in the largest unit that it reaches: "3 months", or short "3mo". */
export function useDurationOfProduct({ lockup_seconds }: { lockup_seconds: number }, short = false): string {
  // A month counts as 30 days, so 7,776,000 seconds give 3 months. The rest is rounded, not shown:
  // 45 days are 1.5 months and become "2 months", and 84,960 seconds fall short of a day and
  // become "24 hours". Below a minute nothing is found; the fallback has no length, and the
  // seconds are shown as they are.
  const [unit, length] = UNITS.find(([, seconds]) => lockup_seconds >= seconds) ?? (['seconds'] as const);
  return useIntl().formatMessage(messages[short ? (`${unit}Short` as const) : unit], {
    [unit]: length ? Math.round(lockup_seconds / length) : lockup_seconds,
  });
}

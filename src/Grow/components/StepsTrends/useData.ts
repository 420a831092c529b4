import { addDays, addMonths, format, isValid, lightFormat, parseISO, startOfToday } from 'date-fns';
import { useMemo } from 'react';
import { useIntl } from 'react-intl';
import type { StepsItem } from '../../model/records';
import { getStepsHistory } from '../../store/jarsSelectors';
import { getStepsOf } from '../../store/stepSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import type { BarData } from '../BarChart/BarData';
import { Period } from './Period';

const DAYS = { add: addDays, keyPattern: 'yyyy-MM-dd' };
const WINDOWS = {
  [Period.WEEK]: { ...DAYS, length: 7, labelPattern: 'EEE', cornerRadius: 8 },
  [Period.MONTH]: { ...DAYS, length: 30, labelPattern: 'd', cornerRadius: 4 },
  [Period.YEAR]: { add: addMonths, keyPattern: 'yyyy-MM', length: 12, labelPattern: 'MMM', cornerRadius: 4 },
};

/** One bar for each day or month of the period that ends now, and for what the history holds beyond it. */
export function getBars(period: Period, history: readonly StepsItem[], now = new Date()): BarData[] {
  const { add, keyPattern, length, labelPattern, cornerRadius } = WINDOWS[period];
  const keyAt = (offset: number) => lightFormat(add(now, offset), keyPattern);

  const keyOfNow = keyAt(0);
  const slots = new Map(Array.from({ length }, (_, ago) => [keyAt(-ago), 0]));
  for (const item of history) {
    const day = parseISO(item.date ?? item.month ?? '');
    if (isValid(day)) slots.set(lightFormat(day, keyPattern), getStepsOf(item));
  }

  return [...slots]
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([key, value]) => {
      const isNow = key === keyOfNow;
      const label = format(parseISO(key), labelPattern);
      return {
        value,
        colors: isNow ? ['#61C962', '#61C962'] : ['#ffffff4d', '#ffffffa4'],
        cornerRadius,
        xAxis: {
          key: `${key}-${label}`,
          label,
          color: isNow ? '#ffffff' : '#ffffffaa',
          font: isNow ? 'bold' : 'regular',
        },
      };
    });
}

export function useData(): Record<Period, BarData[]> {
  const { weekly, monthly, yearly } = useAppSelector(getStepsHistory);
  const { locale } = useIntl();
  const today = startOfToday().getTime();
  return useMemo(
    () => ({
      week: getBars(Period.WEEK, weekly, new Date(today)),
      month: getBars(Period.MONTH, monthly, new Date(today)),
      year: getBars(Period.YEAR, yearly, new Date(today)),
    }),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- The labels are written in the app's language.
    [weekly, monthly, yearly, today, locale],
  );
}

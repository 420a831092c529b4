import { format, isSameDay, isSameYear } from 'date-fns';
import type { MintingPause } from 'src/shared/api/appApi';

/** The days of a minting pause, as its popups write them. A pause without an end lasts until now. */
export function getPauseDates({ started_at, ended_at }: MintingPause) {
  const start = new Date(started_at * 1000);
  const end = ended_at ? new Date(ended_at * 1000) : new Date();
  const dateTo = format(end, 'dd MMMM yyyy');
  const dateFrom = format(start, isSameYear(start, end) ? 'dd MMMM' : 'dd MMMM yyyy');
  return { isOneDay: isSameDay(start, end), values: { dateFrom, dateTo, date: dateTo } };
}

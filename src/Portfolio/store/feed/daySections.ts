import { isSameDay } from 'date-fns';
import type { FeedSection, Timed } from './types';

/** In milliseconds since the epoch. */
export const getMoment = ({ timestamp }: Timed) => Number(timestamp) / 1000;

/** Neighbours of the same local day form a section. */
export function mapTransactionsToSectionsByDay<Item extends Timed>(
  items: readonly Item[],
): FeedSection<Item>[] {
  const sections: FeedSection<Item>[] = [];
  items.forEach((item, index) => {
    const previous = items[index - 1];
    if (previous && isSameDay(getMoment(previous), getMoment(item))) sections.at(-1)?.data.push(item);
    else sections.push({ title: item.timestamp, data: [item] });
  });
  return sections;
}

import type { World } from '../../world/World';

export interface Announced {
  isComingSoon?: boolean;
  /** When it opens, if that is known. In milliseconds since the epoch. */
  from?: number;
}

/** What was announced for a day is open from then on. */
export function openInTime<Item extends Announced>({ clock }: World, items: Item[]): Item[] {
  for (const item of items) if ((item.from ?? Infinity) <= clock.now()) item.isComingSoon = false;
  return items;
}

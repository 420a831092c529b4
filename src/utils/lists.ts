import { BN, type DecimalValue, type UnitsBN, type UnitsValue } from './decimal';

/** The exact sum of one amount of each item. */
export function sum<Item>(list: readonly Item[], pick: (item: Item) => DecimalValue): BN;
export function sum<Item>(list: readonly Item[], pick: (item: Item) => UnitsValue): UnitsBN;
export function sum<Item>(list: readonly Item[], pick: (item: Item) => unknown): unknown {
  return list.reduce((total, item) => total.plus(pick(item) as DecimalValue), new BN(0));
}

/** The place in a list of this length that repeats without end, in both directions. */
export const wrap = (place: number, length: number) => ((place % length) + length) % length;

/** The same items in random order. */
export function shuffled<Item>(list: readonly Item[]): Item[] {
  const items = [...list];
  for (let last = items.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [items[last], items[other]] = [items[other] as Item, items[last] as Item];
  }
  return items;
}

/** Puts a separator between neighbours; the builder is told its position. */
export const joinWithBuilder = <Item, Separator>(
  items: readonly Item[],
  buildSeparator: (position: number) => Separator,
): (Item | Separator)[] =>
  items.flatMap((item, index) => (index === 0 ? [item] : [buildSeparator(index - 1), item]));

interface Offer {
  /** Absent for offers without a draw. */
  prizedraw?: { prizedraw_at?: string | null } | null;
}

const getDrawTime = ({ prizedraw }: Offer) => Date.parse(prizedraw?.prizedraw_at ?? '') || 0;

/** Prize-draw offers as lists show them: the latest draw first, or else the earliest. */
export const sortOffers = <Item extends Offer>(offers: readonly Item[], earliestFirst: boolean): Item[] =>
  [...offers].sort((a, b) => (getDrawTime(b) - getDrawTime(a)) * (earliestFirst ? -1 : 1));

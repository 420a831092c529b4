import { useCallback, useMemo, useState } from 'react';
import { getJarKey } from '../../../model/legacy';
import type { Jar, LegacyDeposit } from '../../../model/records';
import { wrap } from 'src/utils/lists';

/** Nothing stands for the place of a new jar. */
export type Entry = Jar | LegacyDeposit | undefined;

/** The entries, repeated without end in both directions. Their places are numbered slots. */
export interface Ring {
  entries: readonly Entry[];
  /** A slot that holds the first entry. */
  origin: number;
}

export const indexAt = ({ entries, origin }: Ring, slot: number) => wrap(slot - origin, entries.length);
const entryAt = (ring: Ring, slot: number) => ring.entries[indexAt(ring, slot)];
export const keyOf = (entry: Entry) => (entry ? getJarKey(entry) : 'new');

/** Cards change only once the last one is out of sight. */
export function arrivedAt(position: number, slot: number) {
  'worklet';
  return Math.abs(position - slot) > 0.995 ? Math.round(position) : slot;
}

export function nearest(position: number) {
  'worklet';
  return Math.round(position);
}

/**
 * The slots to draw around one, each with the key of its view, in an order that doesn't change as the ring turns.
 * Entries that all fit keep their views, and a few are repeated to make up the least. With more than the most, the
 * view that is left behind serves the next slot ahead. A single entry has no neighbours.
 */
export function placesAround(ring: Ring, shown: number, { least, most }: Record<'least' | 'most', number>) {
  const { length } = ring.entries;
  const copies = length > 1 ? Math.ceil(least / length) : 1;
  const fitsAll = copies * length <= most;
  const count = fitsAll ? copies * length : most;
  return Array.from({ length: count }, (_, place) => {
    const slot = shown - Math.floor((count - 1) / 2) + place;
    const entry = entryAt(ring, slot);
    const copy = wrap(Math.floor(slot / length), copies);
    return { slot, entry, key: fitsAll ? `${keyOf(entry)} ${copy}` : String(wrap(slot, count)) };
  }).sort((a, b) => (a.key < b.key ? -1 : 1));
}

/** Keeps the entry in the shown slot there while others come and go. If it goes itself, the next one takes its place. */
export function useRing(entries: readonly Entry[], shownSlot: number) {
  const anchorAt = (index: number) => ({ slot: shownSlot, index, key: keyOf(entries[index]) });
  const [anchor, setAnchor] = useState(() => anchorAt(0));

  const found = entries.findIndex((entry) => keyOf(entry) === anchor.key);
  const origin = anchor.slot - (found < 0 ? Math.min(anchor.index, entries.length - 1) : found);
  const ring = useMemo((): Ring => ({ entries, origin }), [entries, origin]);
  const shown = anchorAt(indexAt(ring, shownSlot));
  if (shown.slot !== anchor.slot || shown.index !== anchor.index || shown.key !== anchor.key)
    setAnchor(shown);

  /** Turns the ring under the slots, so that nothing is seen to move. */
  const jumpToNewJar = useCallback(
    () => setAnchor(({ slot }) => ({ slot, index: 0, key: keyOf(undefined) })),
    [],
  );
  return { ring, jumpToNewJar };
}

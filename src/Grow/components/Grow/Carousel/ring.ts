import { startTransition, useCallback, useState } from 'react';
import { useAnimatedReaction, useSharedValue, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getJarKey } from 'src/Grow/model/legacy';
import type { Jar, LegacyDeposit } from 'src/Grow/model/records';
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
export const entryAt = (ring: Ring, slot: number) => ring.entries[indexAt(ring, slot)];
export const keyOf = (entry: Entry) => (entry ? getJarKey(entry) : 'new');

/** The slots at these distances from one. A single entry has no neighbours. */
export const slotsAround = ({ entries }: Ring, slot: number, distances: number[]) =>
  entries.length > 1 ? distances.map((distance) => slot + distance) : [slot];

/** Follows a moving position in whole slots. `pick` is a worklet with a lasting identity. */
export function useSlot(position: SharedValue<number>, pick: (position: number, slot: number) => number) {
  const [slot, setSlot] = useState(0);
  // At low priority, so that drawing the new slot doesn't hold up a drag.
  const show = useCallback((next: number) => startTransition(() => setSlot(next)), []);
  const last = useSharedValue(0);
  useAnimatedReaction(
    () => position.get(),
    (now) => {
      const next = pick(now, last.get());
      if (next === last.get()) return;
      last.set(next);
      scheduleOnRN(show, next);
    },
  );
  return slot;
}

/** Keeps the entry in the shown slot there while others come and go. If it goes itself, the next one takes its place. */
export function useRing(entries: readonly Entry[], shownSlot: number) {
  const anchorAt = (index: number) => ({ slot: shownSlot, index, key: keyOf(entries[index]) });
  const [anchor, setAnchor] = useState(() => anchorAt(0));

  const found = entries.findIndex((entry) => keyOf(entry) === anchor.key);
  const origin = anchor.slot - (found < 0 ? Math.min(anchor.index, entries.length - 1) : found);
  const ring: Ring = { entries, origin };
  const shown = anchorAt(indexAt(ring, shownSlot));
  if (shown.slot !== anchor.slot || shown.index !== anchor.index || shown.key !== anchor.key)
    setAnchor(shown);

  /** Turns the ring under the slots, so that nothing is seen to move. */
  const jumpTo = (index: number) => setAnchor(anchorAt(index));
  return { ring, jumpTo };
}

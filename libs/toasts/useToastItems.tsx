/*
 * Keeps a container's own list of drawn entries, which outlives the controller's list by the
 * toasts still sliding out.
 */
import { useCallback, useState } from 'react';
import type { ShownToast } from './ToastController';
import { mergeEntries } from './toastEntries';
import { ToastItem } from './ToastItem';

/** Draws the toasts of a container, each until it has left the screen. */
export function useToastItems(toasts: readonly ShownToast[]) {
  const [source, setSource] = useState(toasts);
  const [entries, setEntries] = useState(() => mergeEntries([], toasts));
  // Setting state while rendering has React render again before it draws, so no frame shows the
  // old entries. Storing the source ends the repetition.
  if (source !== toasts) {
    setSource(toasts);
    setEntries(mergeEntries(entries, toasts));
  }
  // Must stay the same function: a new one would restart the removal timer of each leaving item.
  const remove = useCallback(
    (key: string) => setEntries((current) => current.filter((entry) => entry.key !== key)),
    [],
  );
  return entries.map((entry, index) => (
    <ToastItem key={entry.key} entry={entry} zIndex={entries.length - index} remove={remove} />
  ));
}

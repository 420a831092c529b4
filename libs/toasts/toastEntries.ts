import type { ShownToast } from './ToastController';

/** A toast as a container draws it. */
export interface ToastEntry {
  key: string;
  toast: ShownToast;
  /** Hidden already, drawn until it has slid away. */
  isLeaving: boolean;
}

/** What to draw once the list has become `toasts`: those in their order, and among them the ones it lost. */
export function mergeEntries(drawn: readonly ToastEntry[], toasts: readonly ShownToast[]): ToastEntry[] {
  const keys = new Set(drawn.map(({ key }) => key));
  const entries = toasts.map((toast): ToastEntry => {
    const known = drawn.find((entry) => !entry.isLeaving && entry.toast.id === toast.id);
    if (known) return known.toast === toast ? known : { ...known, toast };
    // An id may come back while its former toast still slides away.
    let key = toast.id;
    while (keys.has(key)) key += '+';
    return { key, toast, isLeaving: false };
  });
  drawn.forEach((entry, index) => {
    const isKept = entries.some(({ key }) => key === entry.key);
    // A container of the caller's own has no way out that we could wait for.
    if (!isKept && !entry.toast.container) entries.splice(index, 0, { ...entry, isLeaving: true });
  });
  return entries;
}

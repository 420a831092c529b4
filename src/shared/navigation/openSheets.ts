import { useEffect, useSyncExternalStore } from 'react';

const open = new Set<object>();
const listeners = new Set<() => void>();

const tell = () => listeners.forEach((listener) => listener());

/** Notes from this moment on that a sheet is open. Returns what ends that. */
export function noteOpenSheet(): () => void {
  const sheet = {};
  open.add(sheet);
  tell();
  return () => {
    if (open.delete(sheet)) tell();
  };
}

export const isSheetOpen = (): boolean => open.size > 0;

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Whether any sheet lies over the screens, for what opens by itself and waits its turn. */
export const useIsSheetOpen = () => useSyncExternalStore(subscribe, isSheetOpen);

/** For the backdrops of sheets, which know when they are seen. */
export const useOpenSheet = (isOpen: boolean) =>
  useEffect(() => (isOpen ? noteOpenSheet() : undefined), [isOpen]);

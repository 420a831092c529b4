import { useSyncExternalStore } from 'react';

let isLocked = false;
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const getIsLocked = () => isLocked;

/**
 * Whether the screen lock covers the app. Kept apart from the lock itself: whatever is drawn in front of the
 * screens (toasts, popups) has to hide while it holds, and must not need the lock's views for that.
 */
export const useIsLocked = () => useSyncExternalStore(subscribe, getIsLocked);

export const setLocked = (locked: boolean) => {
  if (locked === isLocked) return;
  isLocked = locked;
  listeners.forEach((listener) => listener());
};

import { useState } from 'react';
import { useAppStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';

/** A run outlives its screen, and even a log-out. Gives what tells whether the screen's user is still signed in. */
export function useIsSameUser(): () => boolean {
  const store = useAppStore();
  return useState(() => watchSession(store))[0].isCurrent;
}

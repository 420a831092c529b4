import { useState } from 'react';
import { useAppStore } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';

/** A run outlives its screen, and even a log-out. Gives what tells whether the screen's user is still signed in. */
export function useIsSameUser(): () => boolean {
  const { getState } = useAppStore();
  const [owner] = useState(() => getAccountId(getState()));
  return () => getAccountId(getState()) === owner;
}

import { useEffect, useEffectEvent } from 'react';
import { useAppState } from './useAppState';
import { useSignedIn } from './useSignedIn';

/** Reads something of the user's anew: at the start, after a sign-in and whenever the app comes back. */
export function useRefreshWhileSignedIn(refresh: () => unknown): void {
  const isSignedIn = useSignedIn();
  const refreshIfSignedIn = () => {
    if (isSignedIn) void refresh();
  };
  const start = useEffectEvent(refreshIfSignedIn);
  useEffect(() => start(), [isSignedIn]);
  useAppState({ didBecomeActive: refreshIfSignedIn });
}

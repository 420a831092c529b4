import { useEffect, useEffectEvent } from 'react';
import { afterStart } from 'src/shared/afterStart';
import { ErrorReporter } from 'src/shared/errorReporter';
import { isNetworkError } from 'src/utils/isNetworkError';
import { useAppState } from './useAppState';
import { useNetworkReturn } from './useNetworkReturn';
import { useSignedIn } from './useSignedIn';

/**
 * Reads something of the user's anew: at the start, after a sign-in, whenever the app or the network comes back, and when
 * `input` changes. What the loader throws is reported, so a request that may simply fail is not unwrapped in it.
 */
export function useRefreshWhileSignedIn(refresh: () => unknown, input?: unknown): void {
  const isSignedIn = useSignedIn();
  const refreshIfSignedIn = async () => {
    try {
      if (isSignedIn) await refresh();
    } catch (error) {
      if (!(error instanceof Error && isNetworkError(error))) ErrorReporter.reportException(error);
    }
  };
  const start = useEffectEvent(refreshIfSignedIn);
  useEffect(() => afterStart(start), [isSignedIn, input]);
  useAppState({ didBecomeActive: () => void refreshIfSignedIn() });
  useNetworkReturn(refreshIfSignedIn);
}

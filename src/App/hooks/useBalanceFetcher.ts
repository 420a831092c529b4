import { useEffect } from 'react';
import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';

/** Reads the balances at the start, after a sign-in and whenever the app comes back. */
export function useBalanceFetcher(): void {
  const isSignedIn = useSignedIn();
  const fetchBalance = useFetchBalance();

  useEffect(() => {
    if (isSignedIn) void fetchBalance();
  }, [fetchBalance, isSignedIn]);

  useAppState({
    didBecomeActive: () => {
      if (isSignedIn) void fetchBalance();
    },
  });
}

import { useEffect } from 'react';
import { forgetLeftoverSecrets } from 'src/shared/secure/cleanupAllSecureStores';
import { useAddKey } from 'src/shared/chain/mpc/useAddKey';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { setFirstAppOpenIfNeeded } from './hooks/firstAppOpen';
import { useAccountPreviews } from './hooks/useAccountPreviews';
import { useBalanceFetcher } from './hooks/useBalanceFetcher';
import { useClaimableBalance } from './hooks/useClaimableBalance';
import { useRozivApiPrefetching } from './hooks/useRozivApiPrefetching';

setFirstAppOpenIfNeeded();

/** Runs the app's background work, one small hook for each job. Their order is the order in which they start. */
export function Configurators(): null {
  useRozivApiPrefetching();
  useBalanceFetcher();
  useClaimableBalance();
  useLeftoverSecrets();
  useAccountPreviews();
  useAddKey();
  return null;
}

function useLeftoverSecrets() {
  const isSignedIn = useSignedIn();
  useEffect(() => {
    if (!isSignedIn) void forgetLeftoverSecrets();
    // Only at the start: later log-outs see to their own secrets.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
}

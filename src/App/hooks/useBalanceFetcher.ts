import { useRef } from 'react';
import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import { useAppSelector } from 'src/shared/store/hooks';

/** Keeps the balances up to date, also after a network gap: a payment may have ended in it. */
export function useBalanceFetcher(): void {
  const fetchBalance = useFetchBalance();
  const isOnline = useAppSelector((state) => state.rozivApi.config.online);
  const wasOnline = useRef(isOnline);
  useRefreshWhileSignedIn(() => {
    const hasGoneOffline = wasOnline.current && !isOnline;
    wasOnline.current = isOnline;
    return hasGoneOffline ? undefined : fetchBalance();
  }, isOnline);
}

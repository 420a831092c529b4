import { useRef } from 'react';
import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { getRozivLockupContractId } from 'src/shared/chain/lockups/rozivLockupsSelectors';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import { useAppSelector } from 'src/shared/store/hooks';

/**
 * Keeps the balances up to date, also after a network gap, in which a payment may have ended, and when the account record
 * is the first to name the lock-up contract: it is read beside the balances.
 */
export function useBalanceFetcher(): void {
  const fetchBalance = useFetchBalance();
  const isOnline = useAppSelector((state) => state.rozivApi.config.online);
  const lockupContract = useAppSelector(getRozivLockupContractId) || '';
  // A start always tries, also one that has learnt by then that it is offline.
  const wasOnline = useRef(false);
  useRefreshWhileSignedIn(() => {
    const hasGoneOffline = wasOnline.current && !isOnline;
    wasOnline.current = isOnline;
    return hasGoneOffline ? undefined : fetchBalance();
  }, `${isOnline} ${lockupContract}`);
}

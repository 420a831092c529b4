import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { getRozivLockupContractId } from 'src/shared/chain/lockups/rozivLockupsSelectors';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import { useAppSelector } from 'src/shared/store/hooks';

/**
 * Keeps the balances up to date, also when the account record is the first to name the lock-up contract: it is read beside
 * the balances.
 */
export const useBalanceFetcher = (): void =>
  useRefreshWhileSignedIn(useFetchBalance(), useAppSelector(getRozivLockupContractId) || '');

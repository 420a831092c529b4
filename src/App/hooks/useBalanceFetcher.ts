import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';

/** Keeps the balances up to date. */
export const useBalanceFetcher = (): void => useRefreshWhileSignedIn(useFetchBalance());

import { useEffect } from 'react';
import { triggerHaptic } from 'platform/haptics';
import { FRESH } from 'src/shared/api/fresh';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { polling } from 'src/utils/polling';
import { getEvmAddress, getIsFetchingChainKeyToken } from '../store/multichainSelectors';
import { portfolioApi } from '../store/portfolioApi';

const INTERVAL = 3000;

/** Reads the user's EVM address, and after an activation asks until there is one. */
export function useKeyTokenFetcher(): void {
  const { dispatch, getState } = useAppStore();
  const isFetching = useAppSelector(getIsFetchingChainKeyToken);
  useEffect(() => {
    const fetch = () =>
      dispatch(portfolioApi.endpoints.getChainKeyTokens.initiate(undefined, FRESH)).unwrap();
    if (!isFetching) return void fetch().catch(() => undefined);
    const [found, cancel] = polling(INTERVAL, fetch, () => Boolean(getEvmAddress(getState())));
    found.then(
      () => triggerHaptic('notificationSuccess'),
      () => undefined,
    );
    return cancel;
  }, [dispatch, getState, isFetching]);
}

import { useEffect } from 'react';
import { triggerHaptic } from 'platform/haptics';
import { FRESH } from 'src/shared/api/fresh';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { polling } from 'src/utils/polling';
import { getIsFetchingChainKeyToken } from '../store/multichainSelectors';
import { portfolioApi } from '../store/portfolioApi';
import type { ChainKeyTokenRecord } from '../store/records';

const INTERVAL = 3000;

const hasAddress = (tokens: ChainKeyTokenRecord[]) => tokens.some(({ evm_address }) => evm_address);

/** Reads the user's EVM address, and after an activation asks until there is one. */
export function useKeyTokenFetcher(): void {
  const dispatch = useAppDispatch();
  const isFetching = useAppSelector(getIsFetchingChainKeyToken);
  useEffect(() => {
    const fetch = () =>
      dispatch(portfolioApi.endpoints.getChainKeyTokens.initiate(undefined, FRESH)).unwrap();
    if (!isFetching) return void fetch().catch(() => undefined);
    const [found, cancel] = polling(INTERVAL, fetch, hasAddress);
    found.then(
      () => triggerHaptic('notificationSuccess'),
      () => undefined,
    );
    return cancel;
  }, [dispatch, isFetching]);
}

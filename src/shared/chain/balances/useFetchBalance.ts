import { useCallback } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { useAppDispatch } from 'src/shared/store/hooks';
import { log } from 'src/utils/log';
import { fetchRozivLockups } from '../lockups/rozivLockupsSlice';
import { fetchTokens } from '../tokens/tokensSlice';
import { balanceActions, updateBalances, updateNearBalance } from './balancesSlice';

/** What a node answers for an account that is not on the chain yet. */
const NOT_YET_ON_CHAIN = 'does not exist while viewing';

/** Gives the function that reads every balance anew. It never fails. */
export function useFetchBalance(): () => Promise<void> {
  const dispatch = useAppDispatch();
  return useCallback(async () => {
    const start = Date.now();
    dispatch(balanceActions.setBalanceLoadingError(false));
    dispatch(balanceActions.setBalanceLoading(true));
    try {
      await Promise.all([dispatch(fetchTokens()).unwrap(), dispatch(fetchRozivLockups()).unwrap()]);
      await dispatch(updateBalances()).unwrap();
      dispatch(balanceActions.setBalancesLoaded());
      await dispatch(updateNearBalance()).unwrap();
    } catch (error) {
      const message = (error as { message?: string } | undefined)?.message;
      if (message?.includes(NOT_YET_ON_CHAIN)) {
        dispatch(balanceActions.setBalancesLoaded());
        dispatch(balanceActions.setNearLoaded());
      } else {
        log.debug(`Error while fetching balances: ${message}`);
        dispatch(balanceActions.setBalanceLoadingError(true));
      }
    }
    dispatch(balanceActions.setBalanceLoading(false));
    analytics.trackEvent(event.BALANCE_UPDATED, { duration: Date.now() - start });
  }, [dispatch]);
}

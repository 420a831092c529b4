import type { Action } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { useAppStore } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { log } from 'src/utils/log';
import { fetchRozivLockups } from '../lockups/rozivLockupsSlice';
import { fetchTokens } from '../tokens/tokensSlice';
import { balanceActions, updateBalances, updateNearBalance } from './balancesSlice';

/** What a node answers for an account that is not on the chain yet. */
const NOT_YET_ON_CHAIN = 'does not exist while viewing';

/** Gives the function that reads every balance anew. It never fails. */
export function useFetchBalance(): () => Promise<void> {
  const { dispatch, getState } = useAppStore();
  return useCallback(async () => {
    const start = Date.now();
    const accountId = getAccountId(getState());
    // A reading that outlives a log-out says nothing about the next user's balances.
    const note = (action: Action) => getAccountId(getState()) === accountId && dispatch(action);
    note(balanceActions.setBalanceLoadingError(false));
    note(balanceActions.setBalanceLoading(true));
    try {
      await Promise.all([dispatch(fetchTokens()).unwrap(), dispatch(fetchRozivLockups()).unwrap()]);
      await dispatch(updateBalances()).unwrap();
      note(balanceActions.setBalancesLoaded());
      await dispatch(updateNearBalance()).unwrap();
    } catch (error) {
      const message = (error as { message?: string } | undefined)?.message;
      if (message?.includes(NOT_YET_ON_CHAIN)) {
        note(balanceActions.setBalancesLoaded());
        note(balanceActions.setNearLoaded());
      } else {
        log.debug(`Error while fetching balances: ${message}`);
        note(balanceActions.setBalanceLoadingError(true));
      }
    }
    note(balanceActions.setBalanceLoading(false));
    analytics.trackEvent(event.BALANCE_UPDATED, { duration: Date.now() - start });
  }, [dispatch, getState]);
}

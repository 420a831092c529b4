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

let lastBegun = 0;

/** Gives the function that reads every balance anew. It never fails. */
export function useFetchBalance(): () => Promise<void> {
  const { dispatch, getState } = useAppStore();
  return useCallback(async () => {
    const start = Date.now();
    const reading = ++lastBegun;
    const accountId = getAccountId(getState());
    // A reading that outlives a log-out says nothing about the next user's balances.
    const note = (action: Action) => getAccountId(getState()) === accountId && dispatch(action);
    const end = (hasFailed: boolean) => {
      // The word on a failure is the latest reading's: the figures may be there already, or on their way.
      if (hasFailed && reading < lastBegun) return;
      note(balanceActions.setBalanceLoadingError(hasFailed));
      note(balanceActions.setBalanceLoading(false));
    };
    note(balanceActions.setBalanceLoadingError(false));
    note(balanceActions.setBalanceLoading(true));
    try {
      await Promise.all([dispatch(fetchTokens()).unwrap(), dispatch(fetchRozivLockups()).unwrap()]);
      await dispatch(updateBalances()).unwrap();
      note(balanceActions.setBalancesLoaded());
      await dispatch(updateNearBalance()).unwrap();
      end(false);
    } catch (error) {
      const message = (error as { message?: string } | undefined)?.message;
      if (message?.includes(NOT_YET_ON_CHAIN)) {
        note(balanceActions.setBalancesLoaded());
        note(balanceActions.setNearLoaded());
        end(false);
      } else {
        log.debug(`Error while fetching balances: ${message}`);
        end(true);
      }
    }
    analytics.trackEvent(event.BALANCE_UPDATED, { duration: Date.now() - start });
  }, [dispatch, getState]);
}

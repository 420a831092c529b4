import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '../store/rootReducer';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { useToast } from 'src/shared/toasts';

/** Takes away at a log-out what the user was told: some notices stay long enough for the next one to read them. */
export function useToastsOfUser(): void {
  const { getState, subscribe } = useStore<RootState>();
  const toast = useToast();
  useEffect(() => {
    let user = getAccountId(getState());
    return subscribe(() => {
      const last = user;
      user = getAccountId(getState());
      if (last !== undefined && user !== last) toast.hide();
    });
  }, [getState, subscribe, toast]);
}

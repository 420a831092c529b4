import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import type { StartUpHook } from 'src/shared/startUp';
import { useAppStore } from 'src/shared/store/hooks';
import { useTradeNotice } from './hooks/Trade/useTradeNotice';
import { getOpenTrades } from './trade/openTrades';
import { getCutOffCovers } from './trade/strandedAmounts';

/** Goes on with trades that the end of the app, or of a session, has left alone. */
function useOpenTrades(): void {
  const store = useAppStore();
  useRefreshWhileSignedIn(async () => {
    const state = store.getState();
    if (getOpenTrades(state).length + getCutOffCovers(state).length === 0) return;
    (await import('./trade/followTrade')).resumeTrades(store);
  });
}

export const hooks: StartUpHook[] = [useOpenTrades, useTradeNotice];

import type { Dispatch } from '@reduxjs/toolkit';
import { setupListeners } from '@reduxjs/toolkit/query';
import { network } from 'platform/network';
import type { RootState } from './rootReducer';

interface Store {
  dispatch: Dispatch;
  getState: () => Pick<RootState, 'rozivApi'>;
}

/** Tells the server caches when the phone goes offline and comes back. Returns what ends it. */
export function setupNetworkListeners(store: Store): () => void {
  let unsubscribe: (() => void) | undefined;

  return setupListeners(store.dispatch, (dispatch, { onOnline, onOffline }) => {
    unsubscribe ??= network.subscribe(({ isConnected }) => {
      if (!isConnected) dispatch(onOffline());
      else if (!store.getState().rozivApi.config.online) dispatch(onOnline());
    });
    return () => {
      unsubscribe?.();
      unsubscribe = undefined;
    };
  });
}

import type { Dispatch } from '@reduxjs/toolkit';
import { setupListeners } from '@reduxjs/toolkit/query';
import { network } from 'platform/network';
import type { RootState } from './rootReducer';

interface Store {
  dispatch: Dispatch;
  getState: () => Pick<RootState, 'rozivApi'>;
}

/** Tells the server caches when the phone goes offline and comes back. Returns what ends it. */
export const setupNetworkListeners = (store: Store): (() => void) =>
  setupListeners(store.dispatch, (dispatch, { onOnline, onOffline }) =>
    network.subscribe(({ isConnected }) => {
      if (!isConnected) dispatch(onOffline());
      else if (!store.getState().rozivApi.config.online) dispatch(onOnline());
    }),
  );

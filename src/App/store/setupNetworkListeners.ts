import type { Dispatch } from '@reduxjs/toolkit';
import { setupListeners } from '@reduxjs/toolkit/query';
import { network } from 'platform/network';
import { noteNetworkReturn } from 'src/shared/networkReturn';
import type { RootState } from './rootReducer';

interface Store {
  dispatch: Dispatch;
  getState: () => Pick<RootState, 'rozivApi'>;
}

/** Tells the server caches, and whoever else reads, when the phone goes offline and comes back. Returns what ends it. */
export const setupNetworkListeners = (store: Store): (() => void) =>
  setupListeners(store.dispatch, (dispatch, { onOnline, onOffline }) => {
    let wasReachable = true;
    return network.subscribe(({ isConnected, isInternetReachable }) => {
      const isReachable = isInternetReachable !== false;
      // Android stays connected where it loses reception. Of a network that has just come it knows nothing yet.
      wasReachable = isConnected && (wasReachable || isReachable);
      const isOnline = isConnected && (isReachable || !wasReachable);
      if (!isOnline) return void dispatch(onOffline());
      if (store.getState().rozivApi.config.online) return;
      noteNetworkReturn();
      dispatch(onOnline());
    });
  });

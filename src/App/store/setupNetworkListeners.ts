import type { Dispatch } from '@reduxjs/toolkit';
import { setupListeners } from '@reduxjs/toolkit/query';
import { network } from 'platform/network';
import { noteNetworkReturn } from 'src/shared/networkReturn';
import type { RootState } from './rootReducer';

interface Store {
  dispatch: Dispatch;
  getState: () => Pick<RootState, 'rozivApi'>;
}

/** In milliseconds. Android rarely takes longer to find out that a new network reaches the internet. */
const PROBATION = 5000;

/** Tells the server caches, and whoever else reads, when the phone goes offline and comes back. Returns what ends it. */
export const setupNetworkListeners = (store: Store): (() => void) =>
  setupListeners(store.dispatch, (dispatch, { onOnline, onOffline }) => {
    /** When a new network has come. Absent once it has reached the internet. */
    let cameAt: number | undefined;
    let wasConnected = true;
    return network.subscribe(({ isConnected, isInternetReachable }) => {
      const isReachable = isInternetReachable !== false;
      if (isConnected && !wasConnected) cameAt = performance.now();
      wasConnected = isConnected;
      // Android stays connected where it loses reception. A network that has just come counts at once.
      if (!isConnected || (!isReachable && cameAt === undefined)) return void dispatch(onOffline());
      // Until now it led nowhere, as in a hotel before one has signed in: what was read meanwhile has failed.
      const isLate = isReachable && cameAt !== undefined && performance.now() - cameAt > PROBATION;
      if (isReachable) cameAt = undefined;
      if (store.getState().rozivApi.config.online && !isLate) return;
      noteNetworkReturn();
      dispatch(onOnline());
    });
  });

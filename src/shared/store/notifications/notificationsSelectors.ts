/*
 * Reads the two notification permission flags from the root state.
 */
import type { RootState } from 'src/App/store/rootReducer';

export const selectEnabled = (state: RootState) => state.notifications.enabled;
export const selectRequested = (state: RootState) => state.notifications.requested;

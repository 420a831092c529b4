/*
 * Reads and relays React Native's app state, letting through only the three statuses that the
 * app's own type names.
 */
import { AppState as PhoneAppState } from 'react-native';
import type { AppState, AppStateStatus } from './types';

const known: readonly string[] = ['active', 'background', 'inactive'] satisfies AppStateStatus[];
const isKnown = (status: string | null): status is AppStateStatus =>
  status !== null && known.includes(status);

export const appState: AppState = {
  getCurrent() {
    const status = PhoneAppState.currentState;
    // React Native may also give null or "unknown"; callers then get undefined.
    return isKnown(status) ? status : undefined;
  },
  subscribe(listener) {
    const subscription = PhoneAppState.addEventListener('change', (status) => {
      if (isKnown(status)) listener(status);
    });
    return () => subscription.remove();
  },
};

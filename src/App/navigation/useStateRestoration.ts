/*
 * Reads the saved navigation state at the start and provides the callback that saves later ones.
 * While reading, isNavigationReady is false, so that the caller can wait for the initial state
 * before it shows the navigator. With restoration off it is true at once, and nothing is read.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { links } from 'platform/links';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { MMKVSyncStorage, keepIfPossible } from 'src/shared/store/persistence';
import { getRestoreNavState } from 'src/shared/store/settings/settingsSelectors';
import { serializeState, type State } from './savedState';

const NAVIGATION_STATE_KEY = 'roziv/navigation_state';
const navigationStateRestoration = featureFlag('feature_navigation_state_restoration', false);

/** Reopens the app where the user left it, unless a link opened it. */
export function useStateRestoration() {
  const isRemotelyEnabled = useFeatureFlag(navigationStateRestoration);
  const isLocallyEnabled = useAppSelector(getRestoreNavState);
  const isEnabled = isRemotelyEnabled || isLocallyEnabled;

  // Only the value of the first render counts: turning restoration on later starts the saving, but
  // no reading.
  const [isNavigationReady, setNavigationReady] = useState(!isEnabled);
  const [initialNavigationState, setInitialNavigationState] = useState<PartialState<NavigationState>>();

  useEffect(() => {
    if (isNavigationReady) return;
    // A failed read, such as a record that doesn't parse, counts as no state, and navigation
    // becomes ready all the same.
    readState()
      .then(setInitialNavigationState, () => undefined)
      .finally(() => setNavigationReady(true));
  }, [isNavigationReady]);

  const persistState = useCallback(
    (state: State | undefined) => {
      if (!isEnabled) return;
      setTimeout(() => {
        if (!state) return resetNavigationState();
        const text = serializeState(state);
        // A state that must not be saved leaves the earlier record in place.
        if (text) keepIfPossible(NAVIGATION_STATE_KEY, text);
      });
    },
    [isEnabled],
  );

  return { isNavigationReady, initialNavigationState, persistState };
}

export const resetNavigationState = () => MMKVSyncStorage.removeItem(NAVIGATION_STATE_KEY);

async function readState(): Promise<PartialState<NavigationState> | undefined> {
  if (await links.getInitialURL()) return undefined;
  // Without a record 'null' is parsed, which fails the check for routes below instead of throwing.
  const state = JSON.parse(MMKVSyncStorage.getItem(NAVIGATION_STATE_KEY) ?? 'null');
  // A stale state is checked against the routes that exist now.
  return Array.isArray(state?.routes) ? { ...state, stale: true } : undefined;
}

import type { NavigationState, PartialState } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { links } from 'platform/links';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { MMKVSyncStorage } from 'src/shared/store/persistence';
import { getRestoreNavState } from 'src/shared/store/settings/settingsSelectors';

const NAVIGATION_STATE_KEY = 'roziv/navigation_state';
const navigationStateRestoration = featureFlag('feature_navigation_state_restoration', false);

/** Half-done money operations and screens that carry a secret are never reopened. */
const UNSAVED_ROUTES = ['RequestState', 'JarSelectAmount', 'JarTerms', 'JarSuccess', 'LoginProcessing'];

type State = NavigationState | PartialState<NavigationState>;

/** Reopens the app where the user left it, unless a link opened it. */
export function useStateRestoration() {
  const isRemotelyEnabled = useFeatureFlag(navigationStateRestoration);
  const isLocallyEnabled = useAppSelector(getRestoreNavState);
  const isEnabled = isRemotelyEnabled || isLocallyEnabled;

  const [isNavigationReady, setNavigationReady] = useState(!isEnabled);
  const [initialNavigationState, setInitialNavigationState] = useState<PartialState<NavigationState>>();

  useEffect(() => {
    if (isNavigationReady) return;
    readState()
      .then(setInitialNavigationState, () => undefined)
      .finally(() => setNavigationReady(true));
  }, [isNavigationReady]);

  const persistState = useCallback(
    (state: State | undefined) => {
      if (!isEnabled || (state && UNSAVED_ROUTES.includes(getActiveRouteName(state)))) return;
      setTimeout(() => {
        if (state) MMKVSyncStorage.setItem(NAVIGATION_STATE_KEY, JSON.stringify(state));
        else resetNavigationState();
      });
    },
    [isEnabled],
  );

  return { isNavigationReady, initialNavigationState, persistState };
}

export const resetNavigationState = () => MMKVSyncStorage.removeItem(NAVIGATION_STATE_KEY);

async function readState(): Promise<PartialState<NavigationState> | undefined> {
  if (await links.getInitialURL()) return undefined;
  const text = MMKVSyncStorage.getItem(NAVIGATION_STATE_KEY);
  // A stale state is checked against the routes that exist now.
  return text ? { ...JSON.parse(text), stale: true } : undefined;
}

export function getActiveRouteName(state: State): string {
  const { index, routes, routeNames } = state;
  if (index === undefined || !routes) return routeNames?.[index ?? 0] ?? '';
  const route = routes[index];
  return route?.state ? getActiveRouteName(route.state) : (route?.name ?? '');
}

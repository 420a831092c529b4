import { useSyncExternalStore } from 'react';
import { navigationRef } from './appNavigation';

export const getCurrentRouteName = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;

function subscribe(listener: () => void) {
  const stops = [navigationRef.addListener('ready', listener), navigationRef.addListener('state', listener)];
  return () => stops.forEach((stop) => stop());
}

/** The route in front, for what lies over all screens. Nothing until the container is ready. */
export const useCurrentRouteName = () => useSyncExternalStore(subscribe, getCurrentRouteName);

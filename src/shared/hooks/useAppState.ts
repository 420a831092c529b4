/*
 * Turns the platform's app states into calls that tell a return from the background from the end
 * of a short interruption. The listener compares each new state with the one before, kept in a
 * ref. The result goes to the callbacks if there are any, otherwise into React state, which draws
 * the component anew.
 */
import { useEffect, useRef, useState } from 'react';
import { appState } from 'platform/appState';
import type { AppStateStatus } from 'platform/appState/types';
import { useLatest } from './useLatest';

export interface AppStateCallbacks {
  didBecomeActive?: () => void;
  didBecomeInactive?: () => void;
  didBecomeActiveAfterInactive?: () => void;
  appStateDidChange?: (state: AppStateStatus) => void;
}

/** Follows the app into the background and back: calls the callbacks, or without any gives the current state. */
export function useAppState(): AppStateStatus;
export function useAppState(callbacks: AppStateCallbacks): void;
export function useAppState(callbacks?: AppStateCallbacks): AppStateStatus | void {
  const [current, setCurrent] = useState(() => appState.getCurrent() ?? 'active');
  // Starts with the state at mount, so that the first report already has something to be compared
  // with.
  const previous = useRef(current);
  // The effect depends on this and not on `callbacks`, as an object written inline is a new one at
  // each draw.
  const latest = useLatest(callbacks);

  useEffect(
    () =>
      appState.subscribe((next) => {
        const before = previous.current;
        previous.current = next;
        if (latest.current) notify(latest.current, before, next);
        else setCurrent(next);
      }),
    [latest],
  );

  return callbacks ? undefined : current;
}

function notify(callbacks: AppStateCallbacks, before: AppStateStatus, next: AppStateStatus): void {
  if (before === 'background' && next === 'active') callbacks.didBecomeActive?.();
  else if (next === 'background') callbacks.didBecomeInactive?.();
  else if (before === 'inactive' && next === 'active') callbacks.didBecomeActiveAfterInactive?.();
  // Runs on each report, after the specific callback, and so also for a step to 'inactive', which
  // has none.
  callbacks.appStateDidChange?.(next);
}

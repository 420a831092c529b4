import { useEffect, useEffectEvent, useRef } from 'react';
import { appState } from 'platform/appState';
import { afterStart } from 'src/shared/afterStart';
import { useAppState } from 'src/shared/hooks/useAppState';
import { getIsSignedIn } from 'src/shared/hooks/useSignedIn';
import { useAppStore } from 'src/shared/store/hooks';
import { checkDeviceKey } from './checkDeviceKey';

const PAUSE = 5 * 60_000;

/** Checks the device key at the start and whenever the app comes back, at most once in five minutes. */
export function usePrivateKeyValidation(): void {
  const store = useAppStore();
  const lastCheck = useRef(-Infinity);

  const check = () => {
    const isActive = (appState.getCurrent() ?? 'active') === 'active';
    // A clock that was set back must not put the next check off until it has caught up.
    const isRecent = Math.abs(Date.now() - lastCheck.current) < PAUSE;
    if (!isActive || !getIsSignedIn(store.getState()) || isRecent) return;
    lastCheck.current = Date.now();
    // A check that fails says nothing about the key.
    checkDeviceKey(store).catch(() => undefined);
  };

  const checkAtStart = useEffectEvent(check);
  useEffect(() => afterStart(checkAtStart), []);
  useAppState({ didBecomeActive: check, didBecomeActiveAfterInactive: check });
}

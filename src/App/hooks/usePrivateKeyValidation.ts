import { useRef } from 'react';
import { appState } from 'platform/appState';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useMount } from 'src/shared/hooks/useMount';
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
    if (!isActive || !getIsSignedIn(store.getState()) || Date.now() - lastCheck.current < PAUSE) return;
    lastCheck.current = Date.now();
    // A check that fails says nothing about the key.
    checkDeviceKey(store).catch(() => undefined);
  };

  useMount(check);
  useAppState({ didBecomeActive: check, didBecomeActiveAfterInactive: check });
}

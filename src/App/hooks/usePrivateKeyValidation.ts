import { useEffect, useEffectEvent, useRef } from 'react';
import { appState } from 'platform/appState';
import { afterStart } from 'src/shared/afterStart';
import { getPrivateKey } from 'src/shared/chain/account';
import { useAppState } from 'src/shared/hooks/useAppState';
import { getIsSignedIn } from 'src/shared/hooks/useSignedIn';
import { useAppStore } from 'src/shared/store/hooks';
import { checkDeviceKey } from './checkDeviceKey';

const PAUSE = 5 * 60_000;
const SHORT_PAUSE = 10_000;

/** Checks the device key at the start and whenever the app comes back, at most once in five minutes. */
export function usePrivateKeyValidation(): void {
  const store = useAppStore();
  const lastCheck = useRef(-Infinity);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const check = () => {
    const isActive = (appState.getCurrent() ?? 'active') === 'active';
    // A clock that was set back must not put the next check off until it has caught up.
    const isRecent = Math.abs(Date.now() - lastCheck.current) < PAUSE;
    if (!isActive || !getIsSignedIn(store.getState()) || isRecent) return;
    lastCheck.current = Date.now();
    // A check that fails says nothing about the key.
    checkDeviceKey(store).catch(() => void askAgainWithoutKey().catch(() => undefined));
  };

  /** Until a lost key is found again the phone can't sign: that must not wait for long after the network is back. */
  const askAgainWithoutKey = async () => {
    if (await getPrivateKey()) return;
    timer.current = setTimeout(() => {
      lastCheck.current = -Infinity;
      check();
    }, SHORT_PAUSE);
  };

  const checkAtStart = useEffectEvent(check);
  useEffect(() => afterStart(checkAtStart), []);
  useEffect(() => () => clearTimeout(timer.current), []);
  useAppState({ didBecomeActive: check, didBecomeActiveAfterInactive: check });
}

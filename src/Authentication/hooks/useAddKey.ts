import { useCallback, useEffect, useState } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { authenticationApi, type AddKeyState } from 'src/shared/api/authenticationApi';
import { FRESH } from 'src/shared/api/fresh';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useNetworkReturn } from 'src/shared/hooks/useNetworkReturn';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { isFinalRefusal } from 'src/shared/api/isRefusal';
import { useAppSelector, useAppStore, type WalletStore } from 'src/shared/store/hooks';
import { getSession } from 'src/shared/store/session/sessionSelectors';
import type { Session } from 'src/shared/store/session/sessionSlice';
import { polling } from 'src/utils/polling';
import { untilDone } from 'src/utils/untilDone';
import { authenticationActions, getIsKeyAddedToChain, getPendingAddKeyId } from '../store';

const POLLING_INTERVAL = 5000;
/** So many in a row mean that the server has lost the request: a wallet that can't pay would ask for it for ever. */
const MOST_REFUSALS = 6;

/** Sees to it that the device's key becomes a key of an account made with Google or Apple. */
export function useAddKey(): void {
  const store = useAppStore();
  const isSignedIn = useSignedIn();
  const isKeyAdded = useAppSelector(getIsKeyAddedToChain);
  const pendingId = useAppSelector(getPendingAddKeyId);
  // The run of a former sign-in may still wait for its end: it doesn't keep the next one's from starting.
  const [runOnce] = useState(() => untilDone<Session | undefined>());

  const run = useCallback(async () => {
    const session = getSession(store.getState());
    await runOnce(session, async () => {
      const state = store.getState();
      // Absent: the user signed in with a key of the account's own.
      const isNeeded = getIsKeyAddedToChain(state) === false && !getPendingAddKeyId(state);
      if (!isSignedIn || !isNeeded || getSession(state) !== session) return false;
      try {
        // Few users come this way: the cryptography waits until one does.
        const { addDeviceKey } = await import('../signIn/addDeviceKey');
        await addDeviceKey(store);
      } catch {
        // The script could not be loaded. The next occasion tries again.
      }
      return false;
    });
  }, [isSignedIn, runOnce, store]);

  useEffect(() => {
    void run();
  }, [run, isKeyAdded]);
  useAppState({ didBecomeActive: () => void run() });
  useNetworkReturn(run);

  useEffect(() => {
    if (!pendingId || isKeyAdded) return undefined;
    return followAddition(store, pendingId, () => void run());
  }, [isKeyAdded, pendingId, run, store]);
}

/** Follows the server's request until the key is on the chain. A lost one starts over, a failed one with a new key. */
function followAddition(store: WalletStore, id: string, startOver: () => void): () => void {
  analytics.trackEvent(event.ADD_KEY_POLLING_STARTED);
  let refusals = 0;
  const lacksKey = async () => {
    const { isDeviceKeyMissing } = await import('../signIn/addDeviceKey');
    return isDeviceKeyMissing(store);
  };
  const fetchState = async (): Promise<{ state: AddKeyState | 'lost' }> => {
    try {
      const answer = await store
        .dispatch(authenticationApi.endpoints.getAddKey.initiate({ id }, FRESH))
        .unwrap();
      refusals = 0;
      // What has failed may be a repeat.
      return answer.state === 'failed' && !(await lacksKey()) ? { state: 'completed' } : answer;
    } catch (error) {
      refusals = isFinalRefusal(error) ? refusals + 1 : 0;
      if (refusals < MOST_REFUSALS) throw error;
      return { state: (await lacksKey()) ? 'lost' : 'completed' };
    }
  };
  const [result, cancel] = polling(POLLING_INTERVAL, fetchState, ({ state }) => state !== 'pending');

  const isFollowed = () => getPendingAddKeyId(store.getState()) === id;

  const settle = async ({ state }: { state: AddKeyState | 'lost' }) => {
    if (!isFollowed()) return;
    if (state === 'completed') {
      analytics.trackEvent(event.ADD_KEY_POLLING_SUCCEDED);
      store.dispatch(authenticationActions.updateIsKeyAddedToChain(true));
    } else if (state === 'failed' || state === 'lost') {
      analytics.trackEvent(event.ADD_KEY_POLLING_FAILED, { willRetry: true });
      const { createKeyPair } = await import('src/shared/chain/mpc/deviceKey');
      // Whoever has signed in meanwhile keeps their key.
      if (!isFollowed()) return;
      if (state === 'failed') await createKeyPair();
      store.dispatch(authenticationActions.updatePendingAddKeyId());
      setTimeout(startOver);
    }
  };
  result.then(
    // A key that could not be replaced is tried again at the next start.
    (answer) => settle(answer).catch(() => undefined),
    () => analytics.trackEvent(event.ADD_KEY_POLLING_FAILED, { willRetry: false }),
  );
  return cancel;
}

import { useEffect, useEffectEvent } from 'react';
import { links } from 'platform/links';
import { appApi, type ConfigRequest } from 'src/shared/api/appApi';
import { useAppState } from 'src/shared/hooks/useAppState';
import { getIsSignedIn } from 'src/shared/hooks/useSignedIn';
import { warm, type ReadOptions, type WarmUp } from 'src/shared/startUp';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { getFirstAppOpen } from './firstAppOpen';

/** Subscribed, so that the answers stay in the cache and are read again after a network gap. */
const FORCED: ReadOptions = { subscribe: true, forceRefetch: true };
const IF_STALE: ReadOptions = { subscribe: false, forceRefetch: 30 };

const checkIsTelegramAppInstalled = () => links.canOpen('tg://').catch(() => false);

/** Loads what screens will ask for before they do: the remote configuration and, for a signed-in user, the rest. */
export function useRozivApiPrefetching(warmUps: WarmUp[]): void {
  const store = useAppStore();
  const conditions = useAppSelector(
    (state) => getIsSignedIn(state) && warmUps.map(({ when }) => when(state)).join(),
  );

  const runPass = async (options: ReadOptions) => {
    const request: ConfigRequest = { 'wallet.user_has_telegram_app': await checkIsTelegramAppInstalled() };
    const state = store.getState();
    const reads = [warm(appApi.endpoints.getConfig, request)];
    if (getIsSignedIn(state)) reads.push(...warmUps);
    else request['wallet.first_open_at'] = getFirstAppOpen();

    return reads
      .filter(({ when, onlyWhenForced }) => when(state) && (options === FORCED || !onlyWhenForced))
      .map(({ read }) => read(store.dispatch, options));
  };

  const runForcedPass = useEffectEvent(() => runPass(FORCED));
  useEffect(() => {
    const pass = runForcedPass();
    return () => void pass.then((reads) => reads.forEach((read) => read.unsubscribe()));
  }, [conditions]);

  useAppState({ didBecomeActive: () => void runPass(IF_STALE) });
}

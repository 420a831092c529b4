import { useEffect, useEffectEvent, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { links } from 'platform/links';
import { afterStart } from 'src/shared/afterStart';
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
  const changes = useChangesOfConditions(warmUps);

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
    let pass: ReturnType<typeof runPass> | undefined;
    const callOff = afterStart(() => (pass = runForcedPass()));
    return () => {
      callOff();
      void pass?.then((reads) => reads.forEach((read) => read.unsubscribe()));
    };
  }, [changes]);

  useAppState({ didBecomeActive: () => void runPass(IF_STALE) });
}

/** Counts sign-ins, log-outs and conditions that have turned. One that has only become known has not. */
function useChangesOfConditions(warmUps: WarmUp[]): number {
  const conditions = useAppSelector(
    (state) => (getIsSignedIn(state) ? [true, ...warmUps.map(({ when }) => when(state))] : [false]),
    shallowEqual,
  );
  const [last, setLast] = useState({ conditions, count: 0 });
  if (last.conditions !== conditions) {
    const hasTurned = last.conditions.some((was, index) => was !== undefined && was !== conditions[index]);
    setLast({ conditions, count: last.count + Number(hasTurned) });
  }
  return last.count;
}

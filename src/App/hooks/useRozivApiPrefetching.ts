import { useCallback, useEffect } from 'react';
import { links } from 'platform/links';
import { cardsApi } from 'src/Dashboard/store/home/cardsApi';
import { onboardingApi } from 'src/shared/api/onboardingApi';
import { appApi, type ConfigRequest } from 'src/shared/api/appApi';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { useAppDispatch } from 'src/shared/store/hooks';
import { getFirstAppOpen } from './firstAppOpen';

type PrefetchOptions = { force: true } | { ifOlderThan: number };

const checkIsTelegramAppInstalled = () => links.canOpen('tg://').catch(() => false);

/** Loads what screens will ask for before they do: the remote configuration and, for a signed-in user, the rest. */
export function useRozivApiPrefetching(): void {
  const dispatch = useAppDispatch();
  const isSignedIn = useSignedIn();

  const prefetch = useCallback(
    async (options: PrefetchOptions) => {
      const request: ConfigRequest = { 'wallet.user_has_telegram_app': await checkIsTelegramAppInstalled() };
      if (!isSignedIn) request['wallet.first_open_at'] = getFirstAppOpen();
      void dispatch(appApi.util.prefetch('getConfig', request, options));
      if (!isSignedIn) return;

      void dispatch(appApi.util.prefetch('getAccount', undefined, options));
      void dispatch(onboardingApi.util.prefetch('getOnboardingStatus', undefined, options));
      void dispatch(cardsApi.util.prefetch('getCards', undefined, options));
    },
    [dispatch, isSignedIn],
  );

  useEffect(() => {
    void prefetch({ force: true });
  }, [prefetch]);

  useAppState({ didBecomeActive: () => void prefetch({ ifOlderThan: 30 }) });
}

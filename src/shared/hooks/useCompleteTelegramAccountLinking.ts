import { useCallback } from 'react';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { telegramEvent } from 'src/shared/analytics/telegramEvents';
import { LinkingDirection, telegramApi } from 'src/shared/api/telegramApi';
import { useAppDispatch } from 'src/shared/store/hooks';
import { useTelegramFailure } from './useTelegramFailure';

const messages = {
  error: {
    id: 'shared.hooks.useCompleteTelegramAccountLinking.error',
    defaultMessage: 'Something went wrong',
  },
};

const { completeAccountLinking } = telegramApi.endpoints;

/** Gives the function that links the accounts by a token from Telegram. It never fails: without success it gives nothing. */
export function useCompleteTelegramAccountLinking(): (token: string) => Promise<object | undefined> {
  const dispatch = useAppDispatch();
  const tellFailure = useTelegramFailure(LinkingDirection.TELEGRAM_TO_ROZIV, messages.error);

  return useCallback(
    async (token) => {
      const { data, error } = await dispatch(completeAccountLinking.initiate({ token }, { track: false }));
      if (!data?.telegram_account) return void tellFailure(error);
      analytics.trackEvent(telegramEvent.CONNECT_SUCCESS);
      triggerHaptic('notificationSuccess');
      return data.telegram_account;
    },
    [dispatch, tellFailure],
  );
}

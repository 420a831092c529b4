import { useCallback } from 'react';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { telegramEvent } from 'src/shared/analytics/telegramEvents';
import { LinkingDirection, telegramApi } from 'src/shared/api/telegramApi';
import { openUrl } from 'src/shared/links/openUrl';
import { useAppDispatch } from 'src/shared/store/hooks';
import { useTelegramFailure } from './useTelegramFailure';

const messages = {
  error: {
    id: 'shared.hooks.useInitiateTelegramAccountLinking.error',
    defaultMessage: 'Something went wrong',
  },
};

const { initiateAccountLinking } = telegramApi.endpoints;

/** Gives the function that sends the user to Telegram to link the accounts. It never fails. */
export function useInitiateTelegramAccountLinking(): () => Promise<void> {
  const dispatch = useAppDispatch();
  const tellFailure = useTelegramFailure(LinkingDirection.ROZIV_TO_TELEGRAM, messages.error);

  return useCallback(async () => {
    const { data, error } = await dispatch(initiateAccountLinking.initiate(undefined, { track: false }));
    if (!data?.deep_link) return tellFailure(error);
    analytics.trackEvent(telegramEvent.INITIATE_SUCCESS);
    triggerHaptic('notificationSuccess');
    return openUrl(data.deep_link);
  }, [dispatch, tellFailure]);
}

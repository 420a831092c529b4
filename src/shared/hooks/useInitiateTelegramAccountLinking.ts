import { useCallback, useRef } from 'react';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { telegramEvent } from 'src/shared/analytics/telegramEvents';
import { LinkingDirection, telegramApi } from 'src/shared/api/telegramApi';
import { openUrl } from 'src/shared/links/openUrl';
import { withDeadline } from 'src/shared/relayer/withDeadline';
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

  const underWay = useRef<Promise<void>>(undefined);

  const link = useCallback(async () => {
    const request = initiateAccountLinking.initiate(undefined, { track: false });
    const { data, error } = await withDeadline(dispatch(request));
    // The phone may never tell that Telegram is open: the next tap asks anew.
    underWay.current = undefined;
    if (!data?.deep_link) return tellFailure(error);
    analytics.trackEvent(telegramEvent.INITIATE_SUCCESS);
    triggerHaptic('notificationSuccess');
    return openUrl(data.deep_link);
  }, [dispatch, tellFailure]);

  // Nothing shows before the server has answered. Whoever taps again meanwhile waits for the same link.
  return useCallback(() => (underWay.current ??= link()), [link]);
}

import { useCallback } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { telegramEvent } from 'src/shared/analytics/telegramEvents';
import type { LinkingDirection } from 'src/shared/api/telegramApi';
import { useHandleError } from 'src/shared/errors/useHandleError';

/** Gives the function that tells the user, and us, that accounts could not be linked. */
export function useTelegramFailure(direction: LinkingDirection, title: MessageDescriptor) {
  const handleError = useHandleError('telegram_connection', title);
  return useCallback(
    (error: unknown = {}) => {
      analytics.trackEvent(telegramEvent.CONNECT_FAILURE, {
        linking_direction: direction,
        error: JSON.stringify(error),
      });
      triggerHaptic('notificationError');
      handleError(error);
    },
    [direction, handleError],
  );
}

/*
 * Builds the callback for a failed claim: it gives the error haptic, then hands the error, a
 * translated title and the toast to `handleError`.
 */
import { useCallback } from 'react';
import { useIntl } from 'react-intl';
import { triggerHaptic } from 'platform/haptics';
import { handleError } from 'src/shared/errors/handleError';
import { useToast } from 'src/shared/toasts';
import { LinkChunk } from 'src/shared/ui/LinkChunk';

const messages = {
  error: { id: 'Learn.hooks.useTokenRewardClaimError.error', defaultMessage: 'Something went wrong' },
};

export const TokenRewardClaimFlow = { CLAIMING: 'token_reward_claiming' } as const;

/** Tells that the relayed claim of a lesson's reward has failed. */
export function useHandleTokenRewardClaimError() {
  const intl = useIntl();
  const toast = useToast();
  // Memoised, so effects that depend on the callback run again only when `intl` or `toast`
  // changes.
  return useCallback(
    (error?: unknown) => {
      triggerHaptic('notificationError');
      const title = intl.formatMessage(messages.error);
      handleError(intl, toast, title, TokenRewardClaimFlow.CLAIMING, LinkChunk, error);
    },
    [intl, toast],
  );
}

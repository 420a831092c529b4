/*
 * Removes a magic key through the shared fee widget. useRelayedRemoval supplies the check and the
 * steps at the start and end of a run, and this component adds an analytics event before each of
 * them.
 */
import { analytics } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { KeyChangeAction } from '../KeyChangeAction';
import { useRelayedRemoval, type FeeAreaProps } from './useRelayedRemoval';

const messages = {
  cta: {
    id: 'Dashboard.components.Security.RemoveAuthMethodBottomSheet.RemoveMagicKeyFeeableAction.cta',
    defaultMessage: 'Swipe to confirm',
  },
  success: {
    id: 'Dashboard.components.Security.RemoveAuthMethodBottomSheet.RemoveMagicKeyFeeableAction.success',
    defaultMessage: 'Magic Key removed successfully',
  },
  fail: {
    id: 'Dashboard.components.Security.RemoveAuthMethodBottomSheet.RemoveMagicKeyFeeableAction.fail',
    defaultMessage: 'Magic Key couldn’t be removed. Try again',
  },
};

export function RemoveMagicKeyFeeableAction({ method, onQuoteLoadFailed }: FeeAreaProps) {
  const { isLastMethod, check, start, finish } = useRelayedRemoval(method, messages);
  const track = (event: string) => analytics.trackEvent(event, { method: method.type });

  // A method without a recovery key gets an empty public_key, which KeyChangeAction treats as
  // inactive, just as it does the last method.
  return (
    <KeyChangeAction
      entity={{ type: 'remove_magic_key', kind: method.type, public_key: method.recovery_public_key ?? '' }}
      label={messages.cta}
      isInactive={isLastMethod}
      check={check}
      onStarted={() => {
        track(securityEvent.SOCIAL_LOGIN_REMOVAL_SWIPED);
        start();
      }}
      onEnded={(outcome) => {
        // Analytics knows two results, so an unknown outcome is counted as failed. The outcome
        // itself still goes to finish unchanged.
        track(
          outcome === 'done'
            ? securityEvent.SOCIAL_LOGIN_REMOVAL_SUCCESS
            : securityEvent.SOCIAL_LOGIN_REMOVAL_FAILED,
        );
        finish(outcome);
      }}
      onQuoteFailed={() => {
        track(securityEvent.SOCIAL_LOGIN_QUOTE_FAILED);
        onQuoteLoadFailed();
      }}
    />
  );
}

import { getHiddenAuthenticationMethodsIds } from 'src/Dashboard/store/security/securitySelectors';
import { securityActions } from 'src/Dashboard/store/security/securitySlice';
import { analytics } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { useAppStore } from 'src/shared/store/hooks';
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
  const { dispatch, getState } = useAppStore();
  const { isLastMethod, finish } = useRelayedRemoval(method, messages);
  const track = (event: string) => analytics.trackEvent(event, { method: method.type });

  const setHidden = (isHidden: boolean) => {
    if (getHiddenAuthenticationMethodsIds(getState()).includes(method.id) === isHidden) return;
    dispatch(securityActions.toggleHiddenAuthenticationMethod(method.id));
  };

  return (
    <KeyChangeAction
      entity={{ type: 'remove_magic_key', kind: method.type, public_key: method.recovery_public_key ?? '' }}
      label={messages.cta}
      isInactive={isLastMethod}
      onStarted={() => {
        track(securityEvent.SOCIAL_LOGIN_REMOVAL_SWIPED);
        setHidden(true);
      }}
      onEnded={(outcome) => {
        track(
          outcome === 'done'
            ? securityEvent.SOCIAL_LOGIN_REMOVAL_SUCCESS
            : securityEvent.SOCIAL_LOGIN_REMOVAL_FAILED,
        );
        finish(outcome);
        // A key that may be gone is nothing to rely on for the next removal.
        if (outcome !== 'unknown') setHidden(false);
      }}
      onQuoteFailed={() => {
        track(securityEvent.SOCIAL_LOGIN_QUOTE_FAILED);
        onQuoteLoadFailed();
      }}
    />
  );
}

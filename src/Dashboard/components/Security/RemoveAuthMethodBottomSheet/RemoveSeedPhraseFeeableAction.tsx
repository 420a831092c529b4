/*
 * Removes a secret phrase through the shared fee widget and deals with the case where this device
 * signs with that very phrase. The start and an ordinary end go through useRelayedRemoval, as for
 * other methods. When the device's key turns out to be gone, the end takes another path: it clears
 * what the relayer still holds, logs the user out and explains why.
 */
import { useIntl } from 'react-intl';
import { showLastingNotice } from '../../../hooks/security/showLastingNotice';
import { isDeviceKeyGone } from '../../../store/security/relayedKeys';
import { analytics } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { inTime } from 'src/shared/chain/patience';
import { clearSequence } from 'src/shared/payments/findTracedEnd';
import { clearState } from 'src/shared/store/clearState';
import { logoutIfKeyDoesntExist } from 'src/shared/store/config/sharedFlags';
import { useAppStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { useToast } from 'src/shared/toasts';
import { KeyChangeAction, type KeyOutcome } from '../KeyChangeAction';
import { useRelayedRemoval, type FeeAreaProps } from './useRelayedRemoval';

const messages = {
  cta: {
    id: 'Dashboard.components.Security.RemoveAuthMethodBottomSheet.RemoveSeedPhraseFeeableAction.cta',
    defaultMessage: 'Swipe to confirm',
  },
  success: {
    id: 'Dashboard.components.Security.RemoveAuthMethodBottomSheet.RemoveSeedPhraseFeeableAction.success',
    defaultMessage: 'Secret phrase removed successfully',
  },
  fail: {
    id: 'Dashboard.components.Security.RemoveAuthMethodBottomSheet.RemoveSeedPhraseFeeableAction.fail',
    defaultMessage: 'Secret phrase couldn’t be removed. Try again',
  },
  loggedOut: {
    id: 'Dashboard.components.Security.RemoveAuthMethodBottomSheet.RemoveSeedPhraseFeeableAction.loggedOut',
    defaultMessage:
      'This phone used that phrase, so you have been logged out. Log in with another security method.',
  },
};

/** How long the relayer's answer may hold up a log-out. */
const PATIENCE = 5000;

const track = (event: string) => analytics.trackEvent(event, { action: 'remove' });

export function RemoveSeedPhraseFeeableAction({ method, onQuoteLoadFailed }: FeeAreaProps) {
  const store = useAppStore();
  const intl = useIntl();
  const toast = useToast();
  const { isLastMethod, check, start, finish } = useRelayedRemoval(method, messages);
  const { public_key = '' } = method;

  // KeyChangeAction passes a sequenceId just for runs that didn't complete, so after a plain
  // success there is nothing to clear. A clearing that fails or takes too long is ignored, because
  // the log-out must go ahead regardless.
  const end = async (outcome: KeyOutcome, sequenceId?: string) => {
    // Taken before the first await, so that isCurrent later compares with the user whose run has
    // ended.
    const session = watchSession(store);
    // The flag comes first: while it is off, the key isn't looked up and nobody is logged out
    // here.
    const mustLogOut =
      logoutIfKeyDoesntExist.select(store.getState()) && (await isDeviceKeyGone(store, public_key));
    // A missing device key shows that the removal went through, so an outcome of "unknown" is
    // still counted as a success then.
    track(
      mustLogOut || outcome === 'done'
        ? securityEvent.SECRETPHRASE_METATX_SUCCESS
        : securityEvent.SECRETPHRASE_METATX_FAILED,
    );
    if (!mustLogOut) return finish(outcome);
    // The fee can't be signed any more with the key that has gone, and would stand in the way of the next payment.
    if (sequenceId) await inTime(clearSequence(store, sequenceId), PATIENCE).catch(() => undefined);
    // Whoever has signed in meanwhile stays.
    if (!session.isCurrent()) return;
    // Not awaited, so the notice is shown without waiting for the clearing to finish.
    void clearState(store.dispatch);
    showLastingNotice(intl, toast, messages.success, messages.loggedOut);
  };

  return (
    <KeyChangeAction
      entity={{ type: 'remove_seed_phrase', public_key }}
      label={messages.cta}
      isInactive={isLastMethod}
      check={check}
      onStarted={() => {
        track(securityEvent.SECRETPHRASE_METATX_SWIPED);
        start();
      }}
      onEnded={end}
      onQuoteFailed={() => {
        track(securityEvent.SECRETPHRASE_QUOTE_FAILED);
        onQuoteLoadFailed();
      }}
    />
  );
}

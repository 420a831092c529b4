/*
 * Runs the removal of a social recovery method in the background and reports how it ended. The
 * returned function hands remove to BackgroundTasks, remove awaits removeSocialRecovery, and an
 * error goes on to fail. Toasts and analytics for the result are both bound to the session in
 * which the removal began.
 */
import { useIntl } from 'react-intl';
import { removeSocialRecovery } from '../../../../store/security/removeSocialRecovery';
import type { AuthenticationMethod } from '../../../../store/security/securityApi';
import { analytics, MaxParamaterLength } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { showUnknownOutcome } from 'src/shared/errors/handleError';
import { useAppStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { ErrorTypes, getNearErrorType, isUnknownOutcome } from 'src/utils/nearErrorHelpers';

const messages = {
  removedSuccessfully: {
    id: 'Dashboard.components.Security.RemoveMagicKeyBottomSheet.hooks.useRemoveSocialRecovery.removedSuccessfully',
    defaultMessage: 'Magic Key removed successfully',
  },
  genericError: {
    id: 'Dashboard.components.Security.RemoveMagicKeyBottomSheet.hooks.useRemoveSocialRecovery.genericError',
    defaultMessage: 'Magic Key couldn’t be removed. Try again',
  },
  notEnoughNearError: {
    id: 'Dashboard.components.Security.RemoveMagicKeyBottomSheet.hooks.useRemoveSocialRecovery.notEnoughNearError',
    defaultMessage: 'You don’t have enough NEAR to complete the Magic Key removal',
  },
};

/**
 * Typed as unknown[] so that includes accepts whatever getNearErrorType returns, without a cast.
 */
const LACK_OF_NEAR: unknown[] = [ErrorTypes.NotEnoughNear, ErrorTypes.LackOfBalance];

/** Gives what starts a removal that outlives its sheet, and tells of its end by a toast. */
export function useRemoveSocialRecovery(): (method: AuthenticationMethod) => void {
  const store = useAppStore();
  const intl = useIntl();
  const toast = useToast();

  // Tells three cases apart: an unknown outcome, too little NEAR, and the rest. The analytics
  // event is sent in each of them.
  const fail = ({ type }: AuthenticationMethod, error: unknown) => {
    const text = LACK_OF_NEAR.includes(getNearErrorType(error))
      ? messages.notEnoughNearError
      : messages.genericError;
    // This check overrides the text chosen above: when nobody knows whether the removal went
    // through, neither failure text would be true.
    if (isUnknownOutcome(error)) showUnknownOutcome(intl, toast);
    else toast.show(ToastFabric.error(intl.formatMessage(text)));
    // Cut to the length limit that the analytics module exports; a longer error message loses its
    // end.
    const message = getErrorMessage(error).slice(0, MaxParamaterLength);
    analytics.trackEvent(securityEvent.SOCIAL_LOGIN_REMOVAL_FAILED, { method: type, message });
  };

  const remove = async (method: AuthenticationMethod) => {
    // Whoever has the phone after a log-out is not told how it ended.
    const session = watchSession(store);
    // The session is taken before this await. Taken after it, a log-out during the removal would
    // go unnoticed.
    try {
      await removeSocialRecovery(store, method);
      if (!session.isCurrent()) return;
      toast.show(ToastFabric.success(intl.formatMessage(messages.removedSuccessfully)));
      analytics.trackEvent(securityEvent.SOCIAL_LOGIN_REMOVAL_SUCCESS, { method: method.type });
    } catch (error) {
      // After a session change the error is dropped without a toast or an event, just as a success
      // is.
      if (session.isCurrent()) fail(method, error);
    }
  };

  // The promise is dropped on purpose, so callers can't await the removal; remove catches its
  // errors itself.
  return (method) => void BackgroundTasks.run(() => remove(method));
}

import type { ReactNode } from 'react';
import type { IntlShape } from 'react-intl';
import type { EventParams } from 'platform/analyticsServices/types';
import { event as growEvent } from 'src/shared/analytics/growEvents';
import { analytics, MaxParamaterLength } from 'src/shared/analytics/analytics';
import { createAnalyticsEventCreator } from 'src/shared/analytics/createAnalyticsEventCreator';
import { NotificationEventType, ToastFabric, type ToastContextType } from 'src/shared/toasts';
import { getErrorMessage } from 'src/utils/errorHelpers';
import {
  ErrorTypes,
  SYSTEM_AMOUNT_EXCEEDED,
  errorMessageValues,
  getErrorCode,
  getErrorMessageByCode,
  getNearErrorMessage,
  getNearErrorType,
  isUnknownOutcome,
  unknownOutcomeMessage,
} from 'src/utils/nearErrorHelpers';

const messages = {
  unknownOutcome: { id: 'shared.errors.handleError.unknownOutcome', defaultMessage: 'Not confirmed yet' },
};

/** Much longer than other notices: whoever misses it may pay twice. */
const UNKNOWN_OUTCOME_DURATION = 20_000;

const SEND_ERROR = createAnalyticsEventCreator('roziv')('send_error');
const OFFER_ERROR = createAnalyticsEventCreator('offers_drawer')('error');

interface TrackedError {
  event?: string;
  error: unknown;
  flow?: string;
  additionalParams?: EventParams;
}

/** Reports a failed chain operation, unless nothing can be said of it. */
export function trackSendTokenErrorAnalytics({
  event = SEND_ERROR,
  error,
  flow,
  additionalParams,
}: TrackedError) {
  const description = describe(error);
  if (description) analytics.trackEvent(event, { ...additionalParams, ...description, flow });
}

function describe(error: unknown): EventParams | undefined {
  const classified = getNearErrorType(error);
  if (classified) return { type: classified };
  const { type, kind, message } = (error ?? {}) as Record<string, never> & {
    kind?: { ExecutionError?: unknown };
  };
  if (type) return { type: ErrorTypes.NearError, near_type: cut(type) };
  if (kind?.ExecutionError) return { type: ErrorTypes.ContractError, message: cut(kind.ExecutionError) };
  return message ? { type: ErrorTypes.Unknown, message: cut(message) } : undefined;
}

const cut = (text: unknown) => String(text).slice(0, MaxParamaterLength);

/** The notice for a direct transaction of which nobody knows how it ended. The fee widget has its own. */
export function showUnknownOutcome(
  intl: Pick<IntlShape, 'formatMessage'>,
  toast: Pick<ToastContextType, 'show'>,
): void {
  const notice = ToastFabric.warning(
    intl.formatMessage(messages.unknownOutcome),
    intl.formatMessage(unknownOutcomeMessage),
  );
  toast.show({ ...notice, duration: UNKNOWN_OUTCOME_DURATION });
}

/** Reports a failure and shows it as a toast. `Link` draws the part of a text that a tap on the toast acts on. */
export function handleError(
  intl: IntlShape,
  toast: Pick<ToastContextType, 'show'>,
  title: string,
  flow: string,
  Link: (chunks: ReactNode) => ReactNode,
  error: unknown,
  onPress?: () => void,
): void {
  trackSendTokenErrorAnalytics({ error, flow });
  // The title speaks of a failure.
  if (isUnknownOutcome(error)) return showUnknownOutcome(intl, toast);
  const show = (message: ReactNode, options?: { onPress?: () => void }) =>
    toast.show(
      ToastFabric.notification(title, message, { eventType: NotificationEventType.FAILURE, ...options }),
    );

  const nearMessage = getNearErrorMessage(error);
  if (nearMessage) return show(intl.formatMessage(nearMessage, { Link }), { onPress });

  const code = getErrorCode(error);
  const text = getErrorMessage(error, intl);

  if (flow === 'grow') {
    if (code === SYSTEM_AMOUNT_EXCEEDED) analytics.trackEvent(growEvent.TERMS_JAR_LIABILITY_REJECTED);
    const codeMessage = getErrorMessageByCode(code);
    return show(codeMessage ? intl.formatMessage(codeMessage, errorMessageValues) : text);
  }
  if (flow === 'offer_buying') {
    analytics.trackEvent(OFFER_ERROR, { tab: 'buy', code, message: cut(text) });
  }
  // Some failures have nothing more to say than the title.
  return show(text === title ? undefined : text);
}

/*
 * Tells the user of a failed request in one of two ways. If some transactions are known to have
 * gone through, a notice says how many; otherwise the shared error handler shows the caller's
 * title, with a link to help where that fits.
 */
import { useIntl } from 'react-intl';
import { handleError, trackSendTokenErrorAnalytics } from 'src/shared/errors/handleError';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { openUrl } from 'src/shared/links/openUrl';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import { LinkChunk } from 'src/shared/ui/LinkChunk';
import { ErrorTypes, getNearErrorType, isUnknownOutcome } from 'src/utils/nearErrorHelpers';

const messages = {
  part: {
    id: 'Dashboard.components.TransactionRequest.hooks.useFailureReport.part',
    defaultMessage: 'Only a part was carried out',
  },
  partDetails: {
    id: 'Dashboard.components.TransactionRequest.hooks.useFailureReport.partDetails',
    defaultMessage:
      '{done, number} {done, plural, one {transaction} other {transactions}} of this request went through, and will not be undone. The rest failed.',
  },
};

const FLOW = 'transaction_request';
/** How long the notice stays: whoever misses it may pay twice. */
const DURATION = 20_000;

/** Gives what tells the user that a request has failed, or that a part of it has not. `done` counts its transactions. */
export function useFailureReport(): (error: unknown, title: string, done?: number) => void {
  const intl = useIntl();
  const toast = useToast();
  const { lackOfNearFaqLink } = useInternalLinks();

  return (error, title, done = 0) => {
    // With an unknown outcome it can't be said that the rest failed, so even a `done` above 0 goes
    // to the shared handler. With a known one and `done` at 2, the notice says that 2 transactions
    // went through.
    if (done > 0 && !isUnknownOutcome(error)) {
      trackSendTokenErrorAnalytics({ error, flow: FLOW });
      const words = [
        intl.formatMessage(messages.part),
        intl.formatMessage(messages.partDetails, { done }),
      ] as const;
      toast.show(
        ToastFabric.notification(...words, { eventType: NotificationEventType.FAILURE, duration: DURATION }),
      );
      return;
    }
    // Help is offered only for a lack of NEAR, and only if there is a link to open.
    const hasHelp = lackOfNearFaqLink && getNearErrorType(error) === ErrorTypes.NotEnoughNear;
    const openHelp = hasHelp ? () => void openUrl(lackOfNearFaqLink) : undefined;
    handleError(intl, toast, title, FLOW, LinkChunk, error, openHelp);
  };
}

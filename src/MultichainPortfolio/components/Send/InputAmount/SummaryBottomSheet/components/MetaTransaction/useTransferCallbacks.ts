import { useRef } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { showUnknownOutcome } from 'src/shared/errors/handleError';
import { isFinalRefusal } from 'src/shared/api/isRefusal';
import type { useOwnRun } from 'src/shared/relayer/useOwnRun';
import { useAppStore } from 'src/shared/store/hooks';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import type { FeeableActionCallbacks } from 'src/shared/ui/FeeableAction/types';
import { judgeSteps } from '../../../../../../store/judgeSteps';

/** What the summary wants to know of its transfer. */
export interface TransferEvents extends Pick<ReturnType<typeof useOwnRun>, 'follow'> {
  onSuccess: () => void;
  onFailure: () => void;
}

interface Options extends TransferEvents {
  quoteId: string;
  failedTitle: MessageDescriptor;
  failedBody: MessageDescriptor;
  regenerateId: () => void;
}

/** What the transfers of all kinds do when they have ended. The screen may be gone by then. */
export function useTransferCallbacks({
  quoteId,
  failedTitle,
  failedBody,
  regenerateId,
  follow,
  onSuccess,
  onFailure,
}: Options): Omit<FeeableActionCallbacks, 'onQuoteLoaded'> {
  const { getState } = useAppStore();
  const intl = useIntl();
  const toast = useToast();
  const isSettled = useRef(false);

  const showFailure = () => {
    const words = [intl.formatMessage(failedTitle), intl.formatMessage(failedBody)] as const;
    toast.show(ToastFabric.notification(...words, { eventType: NotificationEventType.FAILURE }));
  };

  return follow<FeeableActionCallbacks>({
    onLoadQuoteFailed(error) {
      // Without an answer the widget asks again. What the server has refused would keep it loading for ever.
      if (!isFinalRefusal(error) || isSettled.current) return;
      isSettled.current = true;
      showFailure();
      onFailure();
    },
    onTransactionStarted() {
      isSettled.current = true;
    },
    onTransactionsCompleted() {
      onSuccess();
      regenerateId();
    },
    onTransactionsFailed(_error, progress) {
      isSettled.current = true;
      const end = judgeSteps(getState(), quoteId, progress);
      if (end === 'done') onSuccess();
      else {
        if (end === 'unknown') showUnknownOutcome(intl, toast);
        else showFailure();
        onFailure();
      }
      regenerateId();
    },
  });
}

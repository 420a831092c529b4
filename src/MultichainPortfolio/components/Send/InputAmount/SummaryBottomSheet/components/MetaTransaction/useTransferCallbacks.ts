import { useIntl, type MessageDescriptor } from 'react-intl';
import { showUnknownOutcome } from 'src/shared/errors/handleError';
import { useAppStore } from 'src/shared/store/hooks';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import type { FeeableActionCallbacks } from 'src/shared/ui/FeeableAction/types';
import { judgeSteps } from '../../../../../../store/judgeSteps';

interface Options {
  quoteId: string;
  failedTitle: MessageDescriptor;
  failedBody: MessageDescriptor;
  regenerateId: () => void;
  onSuccess: () => void;
  onFailure: () => void;
}

/** What the transfers of all kinds do when they have ended. The screen may be gone by then. */
export function useTransferCallbacks({
  quoteId,
  failedTitle,
  failedBody,
  regenerateId,
  onSuccess,
  onFailure,
}: Options): Pick<FeeableActionCallbacks, 'onTransactionsCompleted' | 'onTransactionsFailed'> {
  const { getState } = useAppStore();
  const intl = useIntl();
  const toast = useToast();

  return {
    onTransactionsCompleted() {
      onSuccess();
      regenerateId();
    },
    onTransactionsFailed(_error, progress) {
      const end = judgeSteps(getState(), quoteId, progress);
      if (end === 'done') onSuccess();
      else {
        const words = [intl.formatMessage(failedTitle), intl.formatMessage(failedBody)] as const;
        if (end === 'unknown') showUnknownOutcome(intl, toast);
        else toast.show(ToastFabric.notification(...words, { eventType: NotificationEventType.FAILURE }));
        onFailure();
      }
      regenerateId();
    },
  };
}

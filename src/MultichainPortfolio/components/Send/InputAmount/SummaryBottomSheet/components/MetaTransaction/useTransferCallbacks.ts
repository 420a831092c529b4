import { useIntl, type MessageDescriptor } from 'react-intl';
import { showUnknownOutcome } from 'src/shared/errors/handleError';
import { getDeserialization, isRelayerFee } from 'src/shared/relayer/deserialization';
import { judgeRun, type RunEnd } from 'src/shared/relayer/judgeRun';
import { getQuoteById } from 'src/shared/relayer/metaSelectors';
import type { RunProgress } from 'src/shared/relayer/runQuote';
import { useAppStore } from 'src/shared/store/hooks';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import type { FeeableActionCallbacks } from 'src/shared/ui/FeeableAction/types';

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

  /** A transfer may take several steps: it is made once all but the fee are. */
  const judge = (progress: RunProgress): RunEnd => {
    const { paysFee } = getDeserialization(getState());
    const transactions = getQuoteById(quoteId)(getState())?.transactions ?? [];
    const steps = transactions.filter((transaction) => !paysFee(transaction)).length;
    const done = progress.completed.filter(({ transaction }) => !isRelayerFee(transaction)).length;
    return steps > 0 && done === steps ? 'done' : judgeRun(progress);
  };

  return {
    onTransactionsCompleted() {
      onSuccess();
      regenerateId();
    },
    onTransactionsFailed(_error, progress) {
      const end = judge(progress);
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

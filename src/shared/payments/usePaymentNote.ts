import { useRef } from 'react';
import type { DecodedTransaction } from 'src/shared/relayer/deserialization';
import { judgeRun } from 'src/shared/relayer/judgeRun';
import { settleStep } from 'src/shared/relayer/runQuote';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import type { FeeableActionCallbacks } from 'src/shared/ui/FeeableAction/types';
import { PaymentNote } from './PaymentNote';
import { getPaymentRecord, type PaymentPurpose } from './paymentNotesSlice';

interface Payment {
  /** Finds the transaction that pays for the purpose. */
  isPurpose: (transaction: DecodedTransaction) => boolean;
  /** What the feature needs to go on after a restart. */
  details?: unknown;
}

/** What is known of a payment for this purpose, and what keeps it known while the fee widget pays. */
export function usePaymentNote(purpose: PaymentPurpose) {
  const store = useAppStore();
  const record = useAppSelector(getPaymentRecord(purpose));
  const note = useRef<PaymentNote>(undefined);

  /** The callbacks of a fee widget that keep the note, too. */
  const keepNote = (
    { isPurpose, details }: Payment,
    callbacks: FeeableActionCallbacks,
  ): FeeableActionCallbacks => ({
    ...callbacks,
    async onTransactionsBeforeStarted() {
      note.current = undefined;
      // The note belongs to whoever has swiped: somebody else may be signed in after this step.
      const ownNote = new PaymentNote(store, purpose);
      await settleStep(callbacks.onTransactionsBeforeStarted?.());
      note.current = ownNote;
      ownNote.begin(details);
    },
    onSequenceAccepted(sequenceId) {
      note.current?.add({ trace: { sequenceId } });
      callbacks.onSequenceAccepted?.(sequenceId);
    },
    onTransactionsCompleted(result) {
      note.current?.end('done');
      callbacks.onTransactionsCompleted?.(result);
    },
    onTransactionsFailed(error, progress) {
      note.current?.end(judgeRun(progress, isPurpose));
      callbacks.onTransactionsFailed?.(error, progress);
    },
  });

  return { record, keepNote };
}

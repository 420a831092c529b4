import { findsPurpose } from 'src/shared/relayer/addedClaim';
import { bearsMemo, getDeserialization } from 'src/shared/relayer/deserialization';
import type { SequenceTransaction } from 'src/shared/relayer/metaApi';
import { isPaid, readSequence } from 'src/shared/relayer/sequenceRequests';
import type { WalletStore } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { watchSession } from 'src/shared/store/session/watchSession';
import { paymentNotesActions, type PaymentPurpose, type PaymentRecord } from './paymentNotesSlice';

const memoOf = ({ details }: PaymentRecord) => ((details ?? {}) as { memo?: string }).memo;

/** Without a trace it may be any sequence: the relayer's first answer may have been lost. */
const mayBeIn = (sequenceId: string, note: PaymentRecord) =>
  note.trace
    ? 'sequenceId' in note.trace && note.trace.sequenceId === sequenceId
    : note.state !== 'paid' && memoOf(note) !== undefined;

/**
 * Call it before a sequence is cancelled: the relayer may never tell again what it has carried out of it, and without that a
 * payment would count as not made after a while. Without an answer the notes stay as they are.
 */
export async function noteCarriedOut(store: WalletStore, sequenceId: string): Promise<void> {
  const { dispatch, getState } = store;
  const session = watchSession(store);
  const getNotes = () =>
    (Object.entries(getState().paymentNotes.notes) as [PaymentPurpose, PaymentRecord][]).filter(([, note]) =>
      mayBeIn(sequenceId, note),
    );
  if (getNotes().length === 0) return;
  try {
    const { transactions } = await readSequence(dispatch, sequenceId);
    if (!session.isCurrent()) return;
    for (const [purpose, note] of getNotes()) {
      const payments = transactions.filter(findsPayment(store, memoOf(note)));
      if (payments.length === 0) continue;
      const state = payments.some(isPaid) ? 'paid' : note.state;
      // From now on it is looked for anew: the relayer may be sending it at this moment.
      const doubtedSince = undefined;
      dispatch(paymentNotesActions.found({ purpose, state, trace: { sequenceId }, doubtedSince }));
    }
    dispatch(saveNow());
  } catch {
    // The relayer gave no answer, or one without the actions by which a payment is recognised.
  }
}

function findsPayment({ getState }: WalletStore, memo?: string): (entry: SequenceTransaction) => boolean {
  if (memo === undefined) return findsPurpose(getState());
  const { deserializeTransaction } = getDeserialization(getState());
  return (entry) => bearsMemo(memo)(deserializeTransaction(entry));
}

import { findsPurpose } from 'src/shared/relayer/addedClaim';
import { isPaid, readSequence } from 'src/shared/relayer/sequenceRequests';
import type { WalletStore } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { getIsSequenceNoted, paymentNotesActions } from './paymentNotesSlice';

/**
 * Call it before a sequence is cancelled: the relayer may never tell again what it has carried out of it, and without that a
 * payment would count as not made after a while. Without an answer the notes stay as they are.
 */
export async function noteCarriedOut({ dispatch, getState }: WalletStore, sequenceId: string): Promise<void> {
  if (!getIsSequenceNoted(sequenceId)(getState())) return;
  try {
    const { transactions } = await readSequence(dispatch, sequenceId);
    if (!transactions.filter(isPaid).some(findsPurpose(getState()))) return;
    dispatch(paymentNotesActions.carriedOut(sequenceId));
    dispatch(saveNow());
  } catch {
    // It may have left the actions out, too.
  }
}

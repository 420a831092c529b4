/*
 * Tells how a transfer from an earlier run has ended, by its stored outcome or else by its trace.
 * A hash or sequence id names what to look for; with units alone, makesTransfer recognises the
 * entry by receiver and amount.
 */
import { findTracedEnd } from 'src/shared/payments/findTracedEnd';
import { getDeserialization } from 'src/shared/relayer/deserialization';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import type { WalletStore } from 'src/shared/store/hooks';
import { makesTransfer } from './relayedOutcome';
import type { TransferOutcome, UntoldTransfer } from './sendSlice';

/** What became of a transfer of an earlier run of the app. */
export async function findOutcome(store: WalletStore, transfer: UntoldTransfer): Promise<TransferOutcome> {
  if ('outcome' in transfer) return transfer.outcome;
  const { trace, result } = transfer;
  // The default lets sequenceId be read from a trace of either shape.
  const { sequenceId } = { sequenceId: undefined, ...trace };
  const isOurs = makesTransfer({
    receiverId: result.account.account_id,
    amount: 'units' in trace ? trace.units : '',
  });
  const { end, error, isUnread } = await findTracedEnd(
    store,
    'hash' in trace ? trace : sequenceId ? { sequenceId } : undefined,
    {
      isPurpose: (entry) => isOurs(getDeserialization(store.getState()).deserializeTransaction(entry)),
    },
  );
  // Nothing is told before somebody has answered.
  if (isUnread) return findOutcome(store, transfer);
  if (end === 'done') return { hasArrived: true };
  // An open end gets its own error class, so that callers don't take it for a failure.
  return { hasArrived: false, error: end === 'unknown' ? new UnknownOutcomeError() : error };
}

import type { DecodedTransaction } from 'src/shared/relayer/deserialization';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import type { RunProgress } from 'src/shared/relayer/runQuote';
import type { TransferOutcome } from './sendSlice';

interface Transfer {
  receiverId: string;
  /** In base units. */
  amount: string;
}

export const makesTransfer = ({ actions }: DecodedTransaction, { receiverId, amount }: Transfer) =>
  actions.some(({ args }) => args?.receiver_id === receiverId && args.amount === amount);

/** What became of the tokens in a relayed run that did not complete. The fee and other steps don't count. */
export function getRelayedOutcome(
  transfer: Transfer,
  error: unknown,
  { completed }: RunProgress,
): TransferOutcome {
  const wasExecuted = completed.some(({ transaction }) => makesTransfer(transaction, transfer));
  if (!wasExecuted) return { hasArrived: false, error };
  // Without an error the relayer has taken back one of its reports in the end, and it may be this one.
  return error === undefined ? { hasArrived: false, error: new UnknownOutcomeError() } : { hasArrived: true };
}

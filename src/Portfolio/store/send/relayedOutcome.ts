import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import type { RunProgress } from 'src/shared/relayer/runQuote';

interface Transfer {
  receiverId: string;
  /** In base units. */
  amount: string;
}

type Outcome = { hasArrived: true } | { hasArrived: false; error: unknown };

/** What became of the tokens in a relayed run that did not complete. The fee and other steps don't count. */
export function getRelayedOutcome(
  { receiverId, amount }: Transfer,
  error: unknown,
  { completed }: RunProgress,
): Outcome {
  const wasExecuted = completed
    .flatMap(({ transaction }) => transaction.actions)
    .some(({ args }) => args?.receiver_id === receiverId && args.amount === amount);
  if (!wasExecuted) return { hasArrived: false, error };
  // Without an error the relayer has taken back one of its reports in the end, and it may be this one.
  return error === undefined ? { hasArrived: false, error: new UnknownOutcomeError() } : { hasArrived: true };
}

import { getAccount } from 'src/shared/chain/account';
import { DEADLINE, keepTrying } from 'src/shared/chain/patience';
import { getDeserialization } from 'src/shared/relayer/deserialization';
import type { SequenceTransaction } from 'src/shared/relayer/metaApi';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import { isPaid, readAccepted, readSequence } from 'src/shared/relayer/sequenceRequests';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { makesTransfer } from './relayedOutcome';
import type { TransferOutcome, UntoldTransfer } from './sendSlice';

const PAUSE = 2000;

const UNKNOWN: TransferOutcome = { hasArrived: false, error: new UnknownOutcomeError() };

/** Gives nothing while the outcome is open, and fails without an answer. */
type Look = () => Promise<TransferOutcome | undefined>;

/** What became of a transfer of an earlier run of the app. It only reads: nothing is sent again. */
export async function findOutcome(store: WalletStore, transfer: UntoldTransfer): Promise<TransferOutcome> {
  if ('outcome' in transfer) return transfer.outcome;
  const { trace, result } = transfer;
  const session = watchSession(store);
  const look =
    'hash' in trace ? onChain(store, trace.hash) : atRelayer(store, result.account.account_id, trace);
  const attempt = async () => (session.isCurrent() ? look().catch(() => undefined) : UNKNOWN);
  return (await keepTrying(attempt, PAUSE, DEADLINE)) ?? UNKNOWN;
}

const onChain =
  ({ getState }: WalletStore, hash: string): Look =>
  async () => {
    const error = await (await getAccount(getState())).findFailure(hash);
    return error ? { hasArrived: false, error } : { hasArrived: true };
  };

function atRelayer(
  { dispatch, getState }: WalletStore,
  receiverId: string,
  { units: amount, sequenceId }: { units: string; sequenceId?: string },
): Look {
  const isOurs = makesTransfer({ receiverId, amount });
  const isTransfer = (entry: SequenceTransaction) =>
    isOurs(getDeserialization(getState()).deserializeTransaction(entry));

  return async () => {
    // The app may have ended before the relayer's first answer.
    sequenceId ??= (await readAccepted(dispatch))?.id;
    if (!sequenceId) return UNKNOWN;
    const entry = (await readSequence(dispatch, sequenceId)).transactions.find(isTransfer);
    if (entry?.status !== 'executed') return undefined;
    return isPaid(entry) ? { hasArrived: true } : { hasArrived: false, error: undefined };
  };
}

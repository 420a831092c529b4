import { getAccount } from 'src/shared/chain/account';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { DEADLINE, keepTrying } from 'src/shared/chain/patience';
import { isFinalRefusal } from 'src/shared/api/isRefusal';
import type { RunEnd } from 'src/shared/relayer/judgeRun';
import { metaApi, type SequenceTransaction } from 'src/shared/relayer/metaApi';
import { isPaid, readAccepted, readSequence } from 'src/shared/relayer/sequenceRequests';
import { withDeadline } from 'src/shared/relayer/withDeadline';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { noteCarriedOut } from './noteCarriedOut';
import type { PaymentRecord, PaymentTrace } from './paymentNotesSlice';

/** The chain takes a transaction for a day after it was signed. */
const LIFETIME = 25 * 3600_000;

const PAUSE = 2000;
/** After so many answers without the transaction it counts as never sent. */
const LOOKS = 4;

export interface TracedEnd {
  end: RunEnd;
  /** Why a transaction of the wallet's own has failed. */
  error?: unknown;
  /** Names the relayer's transaction that has failed. */
  failedHash?: string;
  /** Nobody has answered: a later look may tell. */
  isUnread?: boolean;
  /** The relayer no longer knows of it: nobody will ever tell. */
  isForgotten?: boolean;
}

/** The transactions of a sequence that do what the user has asked for. */
interface Purpose {
  isPurpose: (entry: SequenceTransaction) => boolean;
  count?: number;
  /** The payment was found without a trace. Once the relayer no longer holds it, only this id finds it. */
  onTraced?: (sequenceId: string) => void;
}

/** Gives nothing while the outcome is open, and fails without an answer. */
type Look = () => Promise<TracedEnd | undefined>;

/**
 * What became of a payment of an earlier run of the app. It only reads: nothing is sent again. Without a trace a relayed
 * payment may be the one that the relayer still holds.
 */
export async function findTracedEnd(
  store: WalletStore,
  trace: PaymentTrace | undefined,
  purpose: Purpose,
): Promise<TracedEnd> {
  const session = watchSession(store);
  const look = trace && 'hash' in trace ? onChain(store, trace.hash) : atRelayer(store, trace, purpose);
  let isUnread = true;
  const attempt = async (): Promise<TracedEnd | undefined> => {
    if (!session.isCurrent()) return { end: 'unknown' };
    try {
      const found = await look();
      isUnread = false;
      return found;
    } catch (error) {
      // It may have ended since an earlier answer.
      isUnread = true;
      return isFinalRefusal(error) ? { end: 'unknown', isForgotten: true } : undefined;
    }
  };
  return (await keepTrying(attempt, PAUSE, DEADLINE)) ?? { end: 'unknown', isUnread };
}

const readEnd = async ({ getState }: WalletStore, hash: string) =>
  (await getAccount(getState())).findEnd(hash);

const onChain =
  (store: WalletStore, hash: string): Look =>
  async () => {
    const found = await readEnd(store, hash);
    return found.end === 'missing' ? undefined : { ...found, end: found.end };
  };

function atRelayer(
  { dispatch }: WalletStore,
  trace: { sequenceId: string } | undefined,
  { isPurpose, count = 1, onTraced }: Purpose,
): Look {
  let sequenceId = trace?.sequenceId;
  let looks = 0;
  return async () => {
    // The app may have ended before the relayer's first answer.
    sequenceId ??= (await readAccepted(dispatch))?.id;
    if (!sequenceId) return { end: 'unknown' };
    const { transactions } = await readSequence(dispatch, sequenceId);
    if (!trace && transactions.some(isPurpose)) onTraced?.(sequenceId);
    const done = transactions.filter((entry) => isPurpose(entry) && isPaid(entry)).length;
    if (done === count) return { end: 'done' };
    if (transactions.some(({ status }) => status !== 'executed')) return undefined;
    const failed = transactions.find(({ failure_receipt_id }) => failure_receipt_id);
    if (!failed && ++looks < LOOKS) return undefined;
    return { end: done > 0 ? 'part' : 'failed', failedHash: failed?.transaction_hash };
  };
}

/** What became of an earlier payment by a transaction of the wallet's own. It only reads. */
export async function findPaymentEnd(
  store: WalletStore,
  { state, trace, details }: PaymentRecord,
): Promise<Extract<RunEnd, 'done' | 'failed' | 'unknown'>> {
  if (state === 'paid') return 'done';
  if (state === 'unconfirmed') return 'failed';
  const { begunAt } = (details ?? {}) as { begunAt?: number };
  // The app ended before anything was signed. After a log-out nobody can tell.
  if (!trace || !('hash' in trace)) return begunAt === undefined ? 'unknown' : 'failed';
  try {
    const { end } = await readEnd(store, trace.hash);
    if (end !== 'missing') return end;
    // The app ended before it was sent, or it is still on its way.
    return begunAt !== undefined && Date.now() > begunAt + LIFETIME ? 'failed' : 'unknown';
  } catch {
    return 'unknown';
  }
}

/**
 * What became of an earlier payment, after the chain was given once more what never arrived there. Only on a tap of whoever
 * has signed it, and only while what it pays for is still to be had on the same terms.
 */
export async function finishPayment(
  store: WalletStore,
  record: PaymentRecord,
): ReturnType<typeof findPaymentEnd> {
  const session = watchSession(store);
  const end = await findPaymentEnd(store, record);
  const { trace } = record;
  if (end !== 'unknown' || !trace || !('hash' in trace) || !trace.bytes || !session.isCurrent()) return end;
  try {
    return await (await getAccount(store.getState())).resend(trace.bytes);
  } catch {
    return 'unknown';
  } finally {
    if (session.isCurrent()) store.dispatch(readBalancesAgain());
  }
}

/** Has the relayer forget what it still holds of an ended payment, which would stand in the way of the next one. */
export async function clearSequence(store: WalletStore, sequenceId: string): Promise<void> {
  const { dispatch } = store;
  if ((await readAccepted(dispatch))?.id !== sequenceId) return;
  await noteCarriedOut(store, sequenceId);
  await withDeadline(dispatch(metaApi.endpoints.deleteTransaction.initiate(sequenceId)));
}

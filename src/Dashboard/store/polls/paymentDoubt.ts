import type { RootState } from 'src/App/store/rootReducer';
import { isMissing } from 'src/shared/api/isRefusal';
import { createPaymentRegister } from 'src/shared/payments/createPaymentRegister';
import { isGivenUp } from 'src/shared/payments/doubt';
import { findPaymentEnd, finishPayment } from 'src/shared/payments/findTracedEnd';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import {
  getPaymentRecord,
  type PaymentPurpose,
  type PaymentRecord,
  type PaymentTrace,
} from 'src/shared/payments/paymentNotesSlice';
import { bearsMemo, getDeserialization } from 'src/shared/relayer/deserialization';
import { getProcessing } from 'src/shared/relayer/metaSelectors';
import { isPaid, readAccepted, readSequence } from 'src/shared/relayer/sequenceRequests';
import type { WalletStore } from 'src/shared/store/hooks';
import { BN, type Units } from 'src/utils/decimal';

interface DoubtDetails {
  /** A relayed payment is found by it in its sequence. */
  memo?: string;
  /** What the user has agreed to pay by a transfer of the wallet's own. */
  price?: Units;
  /** What the relayer has last said of it. */
  heard?: 'held' | 'gone';
}

/** A note of what is being paid says "unknown", and is nobody else's to change. */
const { isPaying, whilePaying } = createPaymentRegister();
export { whilePaying };

/** A transfer of nothing succeeds, and its memo reaches nobody: here it would pass for a vote, or for a stake. */
export function ensureCost(price: Units): void {
  if (new BN(price).isZero()) throw new Error('There is nothing to send');
}

const detailsOf = ({ details }: PaymentRecord) => (details ?? {}) as DoubtDetails;

/** Finds out what became of a vote or a stake that is in doubt. It only reads. */
export async function lookUpPayment(store: WalletStore, purpose: PaymentPurpose): Promise<void> {
  const record = getPaymentRecord(purpose)(store.getState());
  // The relayed payment that is under way may be this one.
  const isBusy = () => isPaying(store, purpose) || getProcessing(store.getState());
  if (record?.state !== 'unknown' || isBusy()) return;
  const note = new PaymentNote(store, purpose);
  const { end, trace = record.trace } = await findEnd(store, record);
  if (isBusy() || note.record !== record) return;
  if (end === 'done') return note.end(end);
  if (end === 'failed') return note.settle();
  const details = detailsOf(record);
  // The relayer may be wrong once: the time runs from when it first said what it says now.
  if (end !== 'unknown' && end !== details.heard)
    note.add({ trace, details: { ...details, heard: end }, doubtedSince: undefined });
  if (isGivenUp(note, end === 'gone' ? 'awaited' : 'unheard')) note.settle();
}

/** Whether a payment that has not been found can go out again as it was signed: it must still buy the same. */
export const getCanSendAgain =
  (purpose: PaymentPurpose, price: Units) =>
  (state: RootState): boolean => {
    const record = getPaymentRecord(purpose)(state);
    if (record?.state !== 'unknown' || !record.trace || !('bytes' in record.trace)) return false;
    return record.doubtedSince !== undefined && detailsOf(record).price === price;
  };

/** Sends it again, on a tap. `ensureDue` reads anew what it is for, and fails where it would buy nothing. */
export const sendAgain = (
  store: WalletStore,
  purpose: PaymentPurpose,
  ensureDue: () => Promise<unknown>,
): Promise<void> =>
  whilePaying(store, purpose, async () => {
    const note = new PaymentNote(store, purpose);
    await ensureDue();
    // The server may know of it by now.
    if (!note.isPayerSignedIn || !note.record) return;
    const end = await finishPayment(store, note.record);
    if (end === 'done') note.end(end);
    else if (end === 'failed') note.settle();
  });

interface Found {
  /**
   * "held": the relayer may still carry it out. "gone": it has nothing of it to carry out any more, or never had. "unknown":
   * there was no answer, or the chain doesn't have it yet.
   */
  end: 'done' | 'failed' | 'held' | 'gone' | 'unknown';
  /** By this it is found from now on. */
  trace?: PaymentTrace;
}

async function findEnd(store: WalletStore, record: PaymentRecord): Promise<Found> {
  const { memo, price } = detailsOf(record);
  // The app may have ended before the relayer's first answer.
  const isUntraced = !record.trace && memo !== undefined && price === undefined;
  const trace = isUntraced ? {} : record.trace;
  if (!trace || 'hash' in trace) return { end: await findPaymentEnd(store, record) };
  try {
    return await findRelayedEnd(store, memo, trace);
  } catch (error) {
    return { end: isMissing(error) ? 'gone' : 'unknown' };
  }
}

async function findRelayedEnd(
  { dispatch, getState }: WalletStore,
  memo: string | undefined,
  trace: { sequenceId?: string },
): Promise<Found> {
  // First: what the relayer no longer holds as pending can't change after it has been read.
  const pendingId = (await readAccepted(dispatch))?.id;
  const sequenceId = trace.sequenceId ?? pendingId;
  if (sequenceId === undefined) return { end: 'gone' };
  const { transactions } = await readSequence(dispatch, sequenceId);
  const { deserializeTransaction } = getDeserialization(getState());
  const isPayment = bearsMemo(memo);
  const payment = transactions.find((entry) => isPayment(deserializeTransaction(entry)));
  const isPending = sequenceId === pendingId;
  // The app may have ended, or the user have cancelled, before its turn came: it was never sent then.
  if (!payment) return { end: isPending ? 'gone' : 'failed' };
  if (payment.status === 'executed') return { end: isPaid(payment) ? 'done' : 'failed' };
  return isPending ? { end: 'held', trace: { sequenceId } } : { end: 'gone' };
}

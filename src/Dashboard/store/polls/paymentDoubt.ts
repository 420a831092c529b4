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
} from 'src/shared/payments/paymentNotesSlice';
import { bearsMemo, getDeserialization } from 'src/shared/relayer/deserialization';
import { isPaid, readAccepted, readSequence } from 'src/shared/relayer/sequenceRequests';
import type { WalletStore } from 'src/shared/store/hooks';
import { BN, type Units } from 'src/utils/decimal';

interface DoubtDetails {
  /** A relayed payment is found by it in its sequence. */
  memo?: string;
  /** What the user has agreed to pay by a transfer of the wallet's own. */
  price?: Units;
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
  if (record?.state !== 'unknown' || isPaying(store, purpose)) return;
  const note = new PaymentNote(store, purpose);
  const end = await findEnd(store, record).catch((error: unknown) =>
    isMissing(error) ? 'forgotten' : 'unknown',
  );
  if (isPaying(store, purpose) || note.record !== record) return;
  if (end === 'done') note.end(end);
  // What was cancelled, and then forgotten by the relayer, can't reach the chain later.
  else if (end === 'failed' || isGivenUp(note, end === 'forgotten' ? 'awaited' : 'unheard')) note.settle();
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

async function findEnd(store: WalletStore, record: PaymentRecord) {
  const { trace } = record;
  if (!trace || !('sequenceId' in trace)) return findPaymentEnd(store, record);
  // First: what the relayer no longer holds as pending can't change after it has been read.
  const isPending = (await readAccepted(store.dispatch))?.id === trace.sequenceId;
  const { transactions } = await readSequence(store.dispatch, trace.sequenceId);
  const { deserializeTransaction } = getDeserialization(store.getState());
  const isPayment = bearsMemo(detailsOf(record).memo);
  const payment = transactions.find((entry) => isPayment(deserializeTransaction(entry)));
  // The app may have ended, or the user have cancelled, before its turn came: it was never sent then.
  if (!payment) return isPending ? 'unknown' : 'failed';
  if (payment.status !== 'executed') return 'unknown';
  return isPaid(payment) ? 'done' : 'failed';
}

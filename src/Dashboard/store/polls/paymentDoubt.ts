import { findPaymentEnd } from 'src/shared/payments/payOnce';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import {
  getPaymentRecord,
  type PaymentPurpose,
  type PaymentRecord,
} from 'src/shared/payments/paymentNotesSlice';
import { getDeserialization } from 'src/shared/relayer/deserialization';
import { isPaid, readSequence } from 'src/shared/relayer/sequenceRequests';
import type { WalletStore } from 'src/shared/store/hooks';

/** For so long a payment whose end nobody knows keeps the next one away. */
const LONGEST_DOUBT = 24 * 3600_000;

interface DoubtDetails {
  /** By which a relayed payment is found in its sequence. */
  memo?: string;
  /** Since when the app has asked in vain. */
  doubtedSince?: number;
}

/** What is being paid in this moment: its note says "unknown", and is nobody else's to change. */
const running = new Set<PaymentPurpose>();

export async function whilePaying<Result>(
  purpose: PaymentPurpose,
  pay: () => Promise<Result>,
): Promise<Result> {
  running.add(purpose);
  try {
    return await pay();
  } finally {
    running.delete(purpose);
  }
}

const detailsOf = ({ details }: PaymentRecord) => (details ?? {}) as DoubtDetails;

/** Finds out what became of a vote or a stake that is in doubt. It only reads. */
export async function lookUpPayment(store: WalletStore, purpose: PaymentPurpose): Promise<void> {
  const record = getPaymentRecord(purpose)(store.getState());
  if (record?.state !== 'unknown' || running.has(purpose)) return;
  const { doubtedSince = Date.now() } = detailsOf(record);
  const note = new PaymentNote(store, purpose);
  const end = await findEnd(store, record).catch(() => 'unknown' as const);
  if (running.has(purpose) || note.record !== record) return;
  if (end === 'done') note.end(end);
  else if (end === 'failed' || Date.now() > doubtedSince + LONGEST_DOUBT) note.settle();
  else if (detailsOf(record).doubtedSince === undefined) {
    note.add({ details: { ...detailsOf(record), doubtedSince } });
  }
}

async function findEnd(store: WalletStore, record: PaymentRecord) {
  const { trace } = record;
  if (!trace || !('sequenceId' in trace)) return findPaymentEnd(store, record);
  const { transactions } = await readSequence(store.dispatch, trace.sequenceId);
  const { deserializeTransaction } = getDeserialization(store.getState());
  const { memo } = detailsOf(record);
  const payment = transactions.find((entry) =>
    deserializeTransaction(entry).actions.some(({ args }) => memo !== undefined && args?.memo === memo),
  );
  if (payment?.status !== 'executed') return 'unknown';
  return isPaid(payment) ? 'done' : 'failed';
}

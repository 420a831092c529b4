import { sendToken, type SendTokenRequest } from 'src/shared/chain/sendToken';
import type { RunEnd } from 'src/shared/relayer/judgeRun';
import type { WalletStore } from 'src/shared/store/hooks';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { createPaymentRegister } from './createPaymentRegister';
import { findPaymentEnd, finishPayment } from './findTracedEnd';
import { PaymentNote } from './PaymentNote';
import type { PaymentPurpose, PaymentRecord } from './paymentNotesSlice';

/** What the note of such a payment says of it, beside what the feature needs to know. A log-out removes it. */
interface PaymentDetails {
  begunAt: number;
  terms: string;
}

const { whilePaying } = createPaymentRegister();

/**
 * Pays for a purpose by a transaction of the wallet's own, unless that was done before. Call it on a swipe or tap: an
 * earlier payment on the same terms that the chain doesn't have goes out again as it was signed, and one on other terms is
 * only looked up. Fails when nothing was paid, also because the same is being paid already. "unknown" is for the user to
 * wait, and never to pay again.
 */
export const payOnce = (
  store: WalletStore,
  purpose: PaymentPurpose,
  transfer: SendTokenRequest,
  /** What the feature needs to know of the payment later. */
  notes?: object,
): Promise<Extract<RunEnd, 'done' | 'unknown'>> =>
  whilePaying(store, purpose, async () => {
    const terms = JSON.stringify(transfer);
    const earlier = new PaymentNote(store, purpose);
    const end = earlier.record ? await settle(store, earlier.record, terms) : 'failed';
    if (end === 'done') earlier.end('done');
    if (end !== 'failed') return end;

    earlier.settle();
    // Somebody else may have signed in meanwhile, and would pay.
    if (!earlier.isPayerSignedIn) return 'unknown';
    const details: PaymentDetails = { ...notes, begunAt: Date.now(), terms };
    try {
      await new PaymentNote(store, purpose).payDirectly(({ onSigned }) => {
        const noteSigned: typeof onSigned = (...signed) => {
          onSigned(...signed);
          transfer.onSigned?.(...signed);
        };
        return store.dispatch(sendToken({ ...transfer, onSigned: noteSigned })).unwrap();
      }, details);
      return 'done';
    } catch (error) {
      if (isUnknownOutcome(error)) return 'unknown';
      throw error;
    }
  });

function settle(store: WalletStore, record: PaymentRecord, terms: string) {
  const isSame = (record.details as Partial<PaymentDetails> | undefined)?.terms === terms;
  return isSame ? finishPayment(store, record) : findPaymentEnd(store, record);
}

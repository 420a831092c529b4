import type { TransactionRequest } from 'src/shared/chain/ChainAccount';
import type { RunEnd } from 'src/shared/relayer/judgeRun';
import type { WalletStore } from 'src/shared/store/hooks';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { findPaymentEnd } from './findTracedEnd';
import { PaymentNote } from './PaymentNote';
import type { PaymentPurpose } from './paymentNotesSlice';

/**
 * Pays for a purpose by a transaction of the wallet's own, unless that was done before: a payment whose end nobody knows
 * is looked up first. Fails when nothing was paid. "unknown" is for the user to wait, and never to pay again.
 */
export async function payOnce(
  store: WalletStore,
  purpose: PaymentPurpose,
  send: (request: Required<Pick<TransactionRequest, 'onSigned'>>) => Promise<unknown>,
  /** What the feature needs to know of the payment later. */
  notes?: object,
): Promise<Extract<RunEnd, 'done' | 'unknown'>> {
  const earlier = new PaymentNote(store, purpose);
  const end = earlier.record ? await findPaymentEnd(store, earlier.record) : 'failed';
  if (end === 'done') earlier.end('done');
  if (end !== 'failed') return end;

  earlier.settle();
  // Somebody else may have signed in meanwhile, and would pay.
  if (!earlier.isPayerSignedIn) return 'unknown';
  try {
    await new PaymentNote(store, purpose).payDirectly(send, { ...notes, begunAt: Date.now() });
    return 'done';
  } catch (error) {
    if (isUnknownOutcome(error)) return 'unknown';
    throw error;
  }
}

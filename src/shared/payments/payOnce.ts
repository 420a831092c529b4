import { getAccount } from 'src/shared/chain/account';
import type { TransactionRequest } from 'src/shared/chain/ChainAccount';
import type { RunEnd } from 'src/shared/relayer/judgeRun';
import type { WalletStore } from 'src/shared/store/hooks';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { PaymentNote } from './PaymentNote';
import type { PaymentPurpose, PaymentRecord } from './paymentNotesSlice';

/** The chain takes a transaction for a day after it was signed. */
const LIFETIME = 25 * 3600_000;

interface Details {
  begunAt: number;
}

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
    const details: Details = { ...notes, begunAt: Date.now() };
    await new PaymentNote(store, purpose).payDirectly(send, details);
    return 'done';
  } catch (error) {
    if (isUnknownOutcome(error)) return 'unknown';
    throw error;
  }
}

/** What became of an earlier payment by a transaction of the wallet's own. It only reads. */
export async function findPaymentEnd(
  { getState }: WalletStore,
  { state, trace, details }: PaymentRecord,
): Promise<Extract<RunEnd, 'done' | 'failed' | 'unknown'>> {
  if (state === 'paid') return 'done';
  if (state === 'unconfirmed') return 'failed';
  const { begunAt } = (details ?? {}) as Partial<Details>;
  // The app ended before anything was signed. After a log-out nobody can tell.
  if (!trace || !('hash' in trace)) return begunAt === undefined ? 'unknown' : 'failed';
  try {
    const end = await (await getAccount(getState())).findEnd(trace.hash);
    if (end !== 'missing') return end;
    // The app ended before it was sent, or it is still on its way.
    return begunAt !== undefined && Date.now() > begunAt + LIFETIME ? 'failed' : 'unknown';
  } catch {
    return 'unknown';
  }
}

import type { PaymentNote } from './PaymentNote';

/** Servers may be slow to see a payment. */
const PATIENCE = 10 * 60_000;

/** Since when a payment has been waited for that can't be looked up. */
interface Doubt {
  doubtedAt: number;
}

/**
 * A log-out has taken the hash by which a payment could be found, and the bytes with which it could be finished. Call this
 * whenever the server, too, knows nothing of it: if nothing comes of it for a while, the next try pays.
 */
export function doubt(payment: PaymentNote): void {
  const { record } = payment;
  if (record?.state !== 'unknown' || record.trace) return;
  const { doubtedAt = Date.now() } = (record.details ?? {}) as Partial<Doubt>;
  if (Date.now() - doubtedAt >= PATIENCE) return payment.add({ state: 'unconfirmed' });
  const doubted: Doubt = { doubtedAt };
  payment.add({ details: doubted });
}

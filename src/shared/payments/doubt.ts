import type { PaymentNote } from './PaymentNote';

/** How long a payment that can't be found keeps the next one away. */
const LONGEST_DOUBT = {
  /**
   * The server still asks for it, as for a lesson's fee, or the relayer has nothing of it to carry out: a server may only be
   * slow to see a payment.
   */
  awaited: 10 * 60_000,
  /** Nobody asks for a vote or a stake, and what was signed can reach the chain for a day. */
  unheard: 24 * 3600_000,
};

/** Call this whenever a payment was looked for in vain. Says whether that has gone on for so long that the next one is due. */
export function isGivenUp(payment: PaymentNote, kind: keyof typeof LONGEST_DOUBT): boolean {
  const now = Date.now();
  const { doubtedSince = Infinity } = payment.record ?? {};
  // A moment that lies ahead was noted before the phone's clock was set right.
  if (doubtedSince > now) payment.add({ doubtedSince: now });
  return now - doubtedSince >= LONGEST_DOUBT[kind];
}

/**
 * A log-out has taken the hash by which a payment could be found, and the bytes with which it could be finished. Call this
 * whenever the server, too, knows nothing of it: if nothing comes of it for a while, the next try pays.
 */
export function doubt(payment: PaymentNote): void {
  const { record } = payment;
  if (record?.state !== 'unknown' || record.trace) return;
  if (isGivenUp(payment, 'awaited')) payment.add({ state: 'unconfirmed' });
}

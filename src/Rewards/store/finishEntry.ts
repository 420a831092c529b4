import { FRESH } from 'src/shared/api/fresh';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import type { PaymentPurpose } from 'src/shared/payments/paymentNotesSlice';
import type { WalletStore } from 'src/shared/store/hooks';
import { isEqual } from 'src/utils/isEqual';
import { EntryRun, findFeeEnd, type Entrant } from './entryRun';
import { rewardsApi } from './rewardsApi';
import { getEntryStage } from './rewardsSlice';
import type { RewardOffer } from './types';

export interface CutOffEntry {
  offer: RewardOffer;
  /**
   * "waiting": nothing more is to be paid, but only the user can enter. "ended": nobody can any more, and a fee may have
   * been taken. "unpaid": surely none was.
   */
  end: 'entered' | 'waiting' | 'ended' | 'unpaid';
}

/**
 * Sends the entry whose fee was paid before the app ended. Pays nothing. Without a network, and while the user is entering, it
 * gives nothing, and is to be called again.
 */
export async function finishEntry(
  store: WalletStore,
  purpose: PaymentPurpose,
): Promise<CutOffEntry | undefined> {
  const note = new PaymentNote(store, purpose);
  const { trace, state, details } = note.before ?? {};
  const read = rewardsApi.endpoints.getRewardOffer.initiate(purpose.slice('draw/'.length), FRESH);
  const { data: offer, isSuccess } = await store.dispatch(read);
  // Without the offer nothing can be done or told.
  if (!isSuccess || !offer) return undefined;
  if (offer.reward) return { offer, end: 'entered' };

  // What the user pays or enters meanwhile is told by its own run.
  const isOvertaken = () =>
    !note.record ||
    (trace && !isEqual(note.record.trace, trace)) ||
    getEntryStage(offer.id)(store.getState()) !== undefined;

  if (state === 'unknown' && trace) {
    const { end } = await findFeeEnd(store, offer, trace);
    if (isOvertaken()) return undefined;
    if (end === 'done') note.end(end);
    if (end === 'failed' || end === 'part') {
      note.settle();
      return { offer, end: 'unpaid' };
    }
  }
  const run = new EntryRun(store, { offer, ...(details as Omit<Entrant, 'offer'>) });
  const outcome = details ? await run.enter() : undefined;
  if (outcome?.type === 'entered') return { offer, end: 'entered' };
  const { hasEnded } = await run.readEnd();
  // The network has gone since, the user is just entering, or has logged out: the next look may tell.
  const isOpen = hasEnded === undefined || (outcome?.type === 'busy' && !hasEnded);
  if (isOpen || !note.isPayerSignedIn || isOvertaken()) return undefined;
  note.add({ isTold: true });
  return { offer, end: hasEnded ? 'ended' : 'waiting' };
}

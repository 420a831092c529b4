import type { RootState } from 'src/App/store/rootReducer';
import { getPaymentRecord, type PaymentPurpose } from 'src/shared/payments/paymentNotesSlice';
import type { ArenaTicket } from './records';

/**
 * A run is paid for before it begins: by its note it can still be had when the app has ended in between. Those of the
 * player's own friends battles are noted by their legs, those that accept one by the invitation, an arena's by the battle.
 */
export const getRunPurpose = (id: string): PaymentPurpose => `hero_run/${id}`;

export const TRAINING_RUN: PaymentPurpose = 'hero_run/training';

/** What a search for a rival goes on with once its ticket is used up. */
export interface StakedRun {
  ticket: ArenaTicket;
  submissionToken: string;
}

/** A log-out forgets it. */
export const getStakedRun =
  (battleId: string) =>
  (state: RootState): StakedRun | undefined =>
    getPaymentRecord(getRunPurpose(battleId))(state)?.details as StakedRun | undefined;

/** Whether there may be a run of a friends battle. The server knows. */
export const hasPaidRun =
  (legsOrInvitationId = '') =>
  (state: RootState): boolean =>
    getPaymentRecord(getRunPurpose(legsOrInvitationId))(state) !== undefined;

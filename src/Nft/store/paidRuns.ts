import type { RootState } from 'src/App/store/rootReducer';
import { getPaymentRecord, type PaymentPurpose } from 'src/shared/payments/paymentNotesSlice';

/**
 * A run is paid for before it begins: by its note it can still be had when the app has ended in between. Those of the
 * player's own friends battles are noted by their legs, those that accept one by the invitation.
 */
export const getRunPurpose = (legsOrInvitationId: string): PaymentPurpose => `hero_run/${legsOrInvitationId}`;

export const TRAINING_RUN: PaymentPurpose = 'hero_run/training';

/** Whether there may be one. The server knows. */
export const hasPaidRun =
  (legsOrInvitationId = '') =>
  (state: RootState): boolean =>
    getPaymentRecord(getRunPurpose(legsOrInvitationId))(state) !== undefined;

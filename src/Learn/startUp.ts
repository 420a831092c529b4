/*
 * Sets `LAST_PAYMENT` for `token_reward_claim_payment`, while `satisfies` checks the entry against
 * `CutOffPayments` without widening its type.
 */
import { LAST_PAYMENT, type CutOffPayments } from 'src/shared/payments/cutOffPayments';

export const payments = { token_reward_claim_payment: LAST_PAYMENT } satisfies CutOffPayments;

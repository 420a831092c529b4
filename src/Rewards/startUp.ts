/*
 * Gathers what the rewards add to the start of the app: hooks, a query to warm up and the handling
 * of cut-off fee payments.
 */
import type { CutOffPayments } from 'src/shared/payments/cutOffPayments';
import { warm, type StartUpHook, type WarmUp } from 'src/shared/startUp';
import { useCutOffEntries } from './hooks/useCutOffEntries';
import { useDrawClock } from './hooks/useDrawClock';
import { rewardsApi } from './store/rewardsApi';

export const hooks: StartUpHook[] = [useDrawClock, useCutOffEntries];

/**
 * `undefined` is also the argument of the list's query, so both share one cache entry.
 */
export const warmUp: WarmUp[] = [warm(rewardsApi.endpoints.getRewardOffers, undefined)];

export const payments = { reward_offer_opt_in_payment: 'told by feature' } satisfies CutOffPayments;

/*
 * Declares what the feature needs at start: both reward queries are warmed under its flag, and it
 * tells the outcome of its payments itself.
 */
import type { CutOffPayments } from 'src/shared/payments/cutOffPayments';
import { warm, type WarmUp } from 'src/shared/startUp';
import { rewardsV2Flag } from 'src/shared/store/config/sharedFlags';
import { redeemableRewardsApi } from './store/redeemableRewardsApi';

const { getRedeemableRewardOffers, getPurchases } = redeemableRewardsApi.endpoints;

/**
 * Warmed without arguments, the offers land in the cache entry that the selectors read.
 */
export const warmUp: WarmUp[] = [
  warm(getRedeemableRewardOffers, undefined, { when: rewardsV2Flag.select }),
  warm(getPurchases, undefined, { when: rewardsV2Flag.select }),
];

export const payments = { reward_purchase: 'told by feature' } satisfies CutOffPayments;

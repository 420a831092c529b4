/*
 * Brings two sources into one shape: the draws come straight from a query, the purchases from a
 * status in the store, since they are read page by page.
 */
import { rewardsApi } from 'src/Rewards/store/rewardsApi';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { toReading, type Reading } from 'src/shared/store/reading';
import { reloadPurchases } from '../store/redeemableRewardsApi';
import { getHistoryReading } from '../store/rewardsV2Selectors';

/** How far the two parts of the history have been read. */
export function useHistoryReadings(): Record<'draws' | 'purchases', Reading> {
  const dispatch = useAppDispatch();
  const purchases = useAppSelector(getHistoryReading);
  // A purchases status other than 'done' and 'failed' leaves both marks false.
  return {
    draws: toReading(rewardsApi.useGetRewardOffersQuery()),
    purchases: {
      isKnown: purchases === 'done',
      hasFailed: purchases === 'failed',
      reload: () => dispatch(reloadPurchases()),
    },
  };
}

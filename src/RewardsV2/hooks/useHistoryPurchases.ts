/*
 * Gives a list its purchases from the store and a way to ask for more. Focus starts a reload, and
 * `loadPurchases` reads the page that the store names as the next one. The hook itself holds
 * nothing but the loading mark.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { FRESH } from 'src/shared/api/fresh';
import { withDeadline } from 'src/shared/relayer/withDeadline';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { redeemableRewardsApi, reloadPurchases } from '../store/redeemableRewardsApi';
import { getHistoryNextPage, getHistoryRedeemableRewardOffers } from '../store/rewardsV2Selectors';

/** The user's purchases, page by page. The first page is read anew whenever the screen comes to the front. */
export function useHistoryPurchases() {
  const dispatch = useAppDispatch();
  const historyPurchases = useAppSelector(getHistoryRedeemableRewardOffers);
  const page = useAppSelector(getHistoryNextPage);
  const [isLoadingPurchases, setLoading] = useState(false);

  // `void` drops the result of the dispatch, as a focus effect may return nothing but a cleanup
  // function.
  useFocusEffect(useCallback(() => void dispatch(reloadPurchases()), [dispatch]));

  const loadPurchases = async () => {
    // A null page means that nothing is left. While a read is shown as loading, further calls do
    // nothing.
    if (isLoadingPurchases || page === null) return;
    setLoading(true);
    await withDeadline(dispatch(redeemableRewardsApi.endpoints.getPurchases.initiate({ page }, FRESH)));
    setLoading(false);
  };

  return { historyPurchases, hasMorePurchases: page !== null, isLoadingPurchases, loadPurchases };
}

import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getTokenRewardsAmount, getTokenRewardsMap } from '../store/amountSelectors';
import { readTokenRewards } from '../store/tokenRewardsApi';

/** What the user has earned by learning and playing. `fetchTokenRewards` gives the fresh list, or nothing. */
export function useTokenRewards() {
  const dispatch = useAppDispatch();
  const tokenRewardsMap = useAppSelector(getTokenRewardsMap);
  const tokenRewardsAmount = useAppSelector(getTokenRewardsAmount);

  const fetchTokenRewards = useCallback(async () => {
    const { isSuccess, data } = await dispatch(readTokenRewards());
    return isSuccess ? data.token_rewards : undefined;
  }, [dispatch]);

  return { tokenRewardsMap, tokenRewardsAmount, fetchTokenRewards };
}

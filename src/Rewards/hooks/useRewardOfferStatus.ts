import { useBalances } from 'src/RewardsV2/hooks/useBalances';
import { useAppSelector } from 'src/shared/store/hooks';
import { winLoseFlag } from '../flags';
import { statusOfReward, type RewardOfferStatus } from '../store/offerStatus';
import { getWinLoseOpenedRewardIds } from '../store/rewardsSlice';
import type { RewardOffer } from '../store/types';

/** The status of a prize draw for this user. It changes by itself at the instant of the draw. */
export function useRewardOfferStatus(offer: RewardOffer): RewardOfferStatus {
  const { stakedBalance } = useBalances();
  return useAppSelector((state) =>
    statusOfReward(offer, stakedBalance, getWinLoseOpenedRewardIds(state), winLoseFlag.select(state)),
  );
}

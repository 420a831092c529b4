import { useJarsReading } from 'src/Grow/hooks/useJarReads';
import { useBalances } from 'src/RewardsV2/hooks/useBalances';
import { useRewardsImprovedFlow } from 'src/shared/store/config/sharedFlags';
import { useAppSelector } from 'src/shared/store/hooks';
import { progressBarProps } from '../components/shared/progressBarProps';
import { winLoseFlag } from '../flags';
import { RewardOfferStatus, statusOfReward } from '../store/offerStatus';
import { getWinLoseOpenedRewardIds } from '../store/rewardsSlice';
import type { RewardOffer } from '../store/types';

/** The status of a prize draw for this user. It changes by itself at the instant of the draw. */
export function useRewardOfferStatus(offer: RewardOffer): RewardOfferStatus {
  const { stakedBalance } = useBalances();
  return useAppSelector((state) =>
    statusOfReward(offer, stakedBalance, getWinLoseOpenedRewardIds(state), winLoseFlag.select(state)),
  );
}

/** Where the user stands with a prize draw, as its card and its details tell it. */
export function useRewardStanding(offer: RewardOffer) {
  const status = useRewardOfferStatus(offer);
  const { stakedBalance } = useBalances();
  const isImproved = useRewardsImprovedFlow();
  const reading = useJarsReading();
  // While some jars are unread, the sum so far can prove that it is enough, but not that it is too little.
  const isUnsure = status === RewardOfferStatus.IN_PROGRESS && !reading.isKnown;
  return {
    status,
    isUnsure,
    /** How far the jars have been read. */
    reading,
    stakedRoziv: stakedBalance.toNumber(),
    progress: isUnsure
      ? undefined
      : progressBarProps(status, stakedBalance, offer.required_roziv, isImproved),
  };
}

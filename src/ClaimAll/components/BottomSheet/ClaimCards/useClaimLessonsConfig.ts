import { useAppSelector } from 'src/shared/store/hooks';
import { useTokenRewards } from '../../../hooks/useTokenRewards';
import { getAreCardsLocked } from '../../../store/cardSelectors';
import { ClaimingType } from '../../../store/claimings';
import { RewardCause } from '../../../store/tokenRewardsApi';
import { useCardConfig } from './useCardConfig';

const messages = {
  title: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.useClaimLessonsConfig.title',
    defaultMessage: 'EARN',
  },
  subtitle: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.useClaimLessonsConfig.subtitle',
    defaultMessage: 'More lessons are available. Check them out!',
  },
};

export const useClaimLessonsConfig = () =>
  useCardConfig(ClaimingType.LESSONS, {
    texts: messages,
    amount: useTokenRewards().tokenRewardsMap[RewardCause.LESSON],
    isLocked: useAppSelector(getAreCardsLocked),
  });

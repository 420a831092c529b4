import { useAppSelector } from 'src/shared/store/hooks';
import { useTokenRewards } from '../../../hooks/useTokenRewards';
import { getAreCardsLocked } from '../../../store/cardSelectors';
import { ClaimingType } from '../../../store/claimings';
import { RewardCause } from '../../../store/tokenRewardsApi';
import { useCardConfig } from './useCardConfig';

const messages = {
  title: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.useClaimQuestsConfig.title',
    defaultMessage: 'QUESTS',
  },
  subtitle: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.useClaimQuestsConfig.subtitle',
    defaultMessage: 'More quests are available. Check them out!',
  },
};

export const useClaimQuestsConfig = () =>
  useCardConfig(ClaimingType.QUESTS, {
    texts: messages,
    amount: useTokenRewards().tokenRewardsMap[RewardCause.QUEST],
    isLocked: useAppSelector(getAreCardsLocked),
  });

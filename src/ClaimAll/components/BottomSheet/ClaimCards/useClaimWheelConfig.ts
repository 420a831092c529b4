import { useAppSelector } from 'src/shared/store/hooks';
import { useTokenRewards } from '../../../hooks/useTokenRewards';
import { getAreCardsLocked } from '../../../store/cardSelectors';
import { ClaimingType } from '../../../store/claimings';
import { RewardCause } from '../../../store/tokenRewardsApi';
import { useCardConfig } from './useCardConfig';

const messages = {
  title: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.useClaimWheelConfig.title',
    defaultMessage: 'SPIN & WIN',
  },
  subtitle: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.useClaimWheelConfig.subtitle',
    defaultMessage: 'Spin for a chance to win',
  },
};

export const useClaimWheelConfig = () =>
  useCardConfig(ClaimingType.WHEEL, {
    texts: messages,
    amount: useTokenRewards().tokenRewardsMap[RewardCause.WHEEL],
    isLocked: useAppSelector(getAreCardsLocked),
  });

import { useTokenRewards } from '../../../hooks/useTokenRewards';
import { ClaimingType } from '../../../store/claimings';
import { RewardCause } from '../../../store/tokenRewardsApi';
import { useCardConfig } from './useCardConfig';
import { useIsCardLocked } from './useShowRavovozodConnectionBasedCta';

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
    isLocked: useIsCardLocked(),
  });

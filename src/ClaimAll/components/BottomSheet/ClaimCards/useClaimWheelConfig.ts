import { ClaimingType } from '../../../store/claimings';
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

export const useClaimWheelConfig = () => useCardConfig(ClaimingType.WHEEL, messages);

import { ClaimingType } from '../../../store/claimings';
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

export const useClaimLessonsConfig = () => useCardConfig(ClaimingType.LESSONS, messages);

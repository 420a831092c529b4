import { ClaimingType } from '../../../store/claimings';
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

export const useClaimQuestsConfig = () => useCardConfig(ClaimingType.QUESTS, messages);

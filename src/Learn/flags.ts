import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useQuestsFeature } from './hooks/useQuests';

const questsTab = featureFlag('feature_quest_homescreen_tab', false);
const learnAsEarn = featureFlag('feature_change_learn_name_to_earn', false);

/** Quests have a tile and a screen of their own. */
export function useSeparateQuestsTabFeature(): boolean {
  const isSeparate = useFeatureFlag(questsTab);
  return useQuestsFeature() && isSeparate;
}

export const useChangeLearnNameToEarn = () => useFeatureFlag(learnAsEarn);

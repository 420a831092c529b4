import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import type { Id } from 'src/utils/ids';
import { useQuestsFeature } from './hooks/useQuests';

const questsTab = featureFlag('feature_quest_homescreen_tab', false);
const learnAsEarn = featureFlag('feature_change_learn_name_to_earn', false);
const animatedText = featureFlag('feature_learn_improve_animated_text', false);
const resetOnError = featureFlag('feature_learn_improve_reset_on_error', false);
const quizCooldown = featureFlag('feature_wallet_learn_quiz_cooldown', false);
const newDesign = featureFlag('feature_lessons_new_design', false);
const additionalAttempts = featureFlag('feature_learn_quiz_additional_attempts', 1);
const timeToUnlockPage = featureFlag('feature_learn_time_to_unlock_page', 10_000);
const readingPercentToSkip = featureFlag('feature_learn_reading_percent_to_skip', 0.5);
const typingSpeedMultiplier = featureFlag('feature_learn_typing_speed_multiplier', 1);
const claimFee = featureFlag('feature_learn_claim_fee', 0.1);
const questMap = featureFlag<Record<Id, Id>>('feature_lessons_quest_map');
const backToEarnDelay = featureFlag<number>('feature_lessons_back_to_earn_delay');

/** Quests have a tile and a screen of their own. */
export function useSeparateQuestsTabFeature(): boolean {
  const isSeparate = useFeatureFlag(questsTab);
  return useQuestsFeature() && isSeparate;
}

export const useChangeLearnNameToEarn = () => useFeatureFlag(learnAsEarn);

export const useLEImprovements = () => ({
  /** Pages type their text, and count as read when it stands. */
  isAnimatedText: useFeatureFlag(animatedText),
  /** Each check of an answer has the lesson read anew. */
  isResetReadingsOnError: useFeatureFlag(resetOnError),
  isCooldownEnabled: useFeatureFlag(quizCooldown),
});

/** The second design of how a lesson ends. */
export const useLessonsNewDesignFeature = () => useFeatureFlag(newDesign);

/** How many wrong answers a quiz forgives beyond one attempt for each question. */
export const useAdditionalQuizAttempts = () => useFeatureFlag(additionalAttempts);

/** In milliseconds. */
export const useTimeToUnlockPage = () => useFeatureFlag(timeToUnlockPage);

export const useTypingSettings = () => ({
  percentToSkip: useFeatureFlag(readingPercentToSkip),
  speedMultiplier: useFeatureFlag(typingSpeedMultiplier),
});

export const useLearnClaimFee = () => useFeatureFlag(claimFee);

/** The quest that is offered after a lesson. */
export const useLessonQuest = (lessonId: Id): Id | undefined => useFeatureFlag(questMap)?.[lessonId];

/** In milliseconds. */
export const useBackToEarnButtonDelayFeature = () => useFeatureFlag(backToEarnDelay);

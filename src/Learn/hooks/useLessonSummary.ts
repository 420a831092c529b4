/*
 * Reads the lesson for its closing screen, asks for the token rewards on mount and, once the
 * lesson is there, reads the quest that belongs to it. Loading lasts until the lesson has come and
 * the quest's request has ended.
 */
import { useEffect, useState } from 'react';
import { useTokenRewards } from 'src/ClaimAll/hooks/useTokenRewards';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppDispatch } from 'src/shared/store/hooks';
import type { Id } from 'src/utils/ids';
import { useLessonQuest, useLessonsNewDesignFeature } from '../flags';
import { getQuest } from '../store/learnRequests';
import { isInRoziv, rewardOfLesson } from '../store/lessonStatus';
import { useOpenLesson } from './useOpenLesson';

/** What the end of a lesson shows, read anew. `onError` runs when the lesson can't be read. */
export function useLessonSummary(id: Id, onError: () => void) {
  const dispatch = useAppDispatch();
  const { fetchTokenRewards } = useTokenRewards();
  const isNewDesignEnabled = useLessonsNewDesignFeature();
  const questId = useLessonQuest(id);
  const [isQuestSettled, setQuestSettled] = useState(false);
  const lesson = useOpenLesson(id, undefined, { onFailed: onError });

  useMount(() => void fetchTokenRewards());

  // The effect depends on this boolean rather than on the lesson, so a new copy of the lesson in
  // the store doesn't read the quest again.
  const isRead = lesson !== undefined;
  useEffect(() => {
    if (!isRead) return;
    // The summary does without a quest that can't be read.
    const reading = questId === undefined ? Promise.resolve() : dispatch(getQuest({ id: questId }));
    // A dispatched thunk's promise fulfils even when its request failed, so this ends the loading
    // in both cases.
    void reading.then(() => setQuestSettled(true));
  }, [dispatch, isRead, questId]);

  // Without a reward, amount and currency are undefined and `isRoziv` is true.
  const reward = lesson && rewardOfLesson(lesson);
  return {
    lesson,
    questId,
    rewardAmount: reward?.amount,
    rewardCurrency: reward?.currency.toUpperCase(),
    isRoziv: !reward || isInRoziv(reward),
    isLoading: !lesson || !isQuestSettled,
    isRewardCanceled: lesson?.quiz_latest_attempt?.reward_state === 'canceled',
    isNewDesignEnabled,
  };
}

import { useState } from 'react';
import { useAppDispatch } from 'src/shared/store/hooks';
import { getLesson } from '../store/learnRequests';
import type { Lesson } from '../store/records';
import { isMetaTokenRewardClaimed } from '../store/rewardClaims';

export enum MetaStep {
  CLAIM,
  PROMO,
}

/** The two steps after a lesson that pays in a partner's token. Where they begin is decided once. */
export function useLessonSummaryMetaSteps(lesson: Lesson) {
  const dispatch = useAppDispatch();
  const [metaStep, setMetaStep] = useState(() =>
    isMetaTokenRewardClaimed(lesson.quiz_latest_attempt?.token_reward?.state)
      ? MetaStep.PROMO
      : MetaStep.CLAIM,
  );
  const onTokenRewardClaim = () => {
    setMetaStep(MetaStep.PROMO);
    void dispatch(getLesson({ id: lesson.id }));
  };
  return { metaStep, onTokenRewardClaim };
}

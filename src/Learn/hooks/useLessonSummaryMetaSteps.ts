import { useState } from 'react';
import { getPaymentRecord } from 'src/shared/payments/paymentNotesSlice';
import { useAppStore } from 'src/shared/store/hooks';
import { getLesson } from '../store/learnRequests';
import type { Lesson } from '../store/records';
import { getClaimPurposes } from '../store/rewardClaim';
import { isMetaTokenRewardClaimed } from '../store/rewardClaims';

export enum MetaStep {
  CLAIM,
  PROMO,
}

/** The two steps after a lesson that pays in a partner's token. Where they begin is decided once. */
export function useLessonSummaryMetaSteps(lesson: Lesson) {
  const { dispatch, getState } = useAppStore();
  const [metaStep, setMetaStep] = useState(() => {
    const reward = lesson.quiz_latest_attempt?.token_reward;
    // The server may be slow to see a claim that is paid.
    const isPaid = reward && getPaymentRecord(getClaimPurposes(reward.id).fee)(getState())?.state === 'paid';
    return isPaid || isMetaTokenRewardClaimed(reward?.state) ? MetaStep.PROMO : MetaStep.CLAIM;
  });
  const onTokenRewardClaim = () => {
    setMetaStep(MetaStep.PROMO);
    void dispatch(getLesson({ id: lesson.id }));
  };
  return { metaStep, onTokenRewardClaim };
}

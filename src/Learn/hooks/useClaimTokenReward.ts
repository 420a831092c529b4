import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { useIsSameUser } from 'src/shared/hooks/useIsSameUser';
import { paymentNotesActions } from 'src/shared/payments/paymentNotesSlice';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import type { Id } from 'src/utils/ids';
import { sleep } from 'src/utils/sleep';
import { claimEvent } from '../events';
import { useLearnClaimFee } from '../flags';
import { getClaimingStatusFromReward } from '../store/claimStatus';
import { getLesson } from '../store/learnRequests';
import { getClaimStage } from '../store/learnSelectors';
import { learnActions } from '../store/learnSlice';
import type { GrantedReward } from '../store/records';
import { getClaimPurposes, payForReward } from '../store/rewardClaim';

const PAUSE = 1000;

/** The direct claim of a lesson's reward. It goes on without its card; the reward is looked for while the card shows. */
export function useClaimTokenReward(
  reward: GrantedReward,
  onSuccess: () => void,
  onError: (error: unknown) => void,
  lessonId: Id,
) {
  const store = useAppStore();
  const { dispatch } = store;
  const fee = useLearnClaimFee();
  const isFocused = useIsFocused();
  const isSameUser = useIsSameUser();
  const stage = useAppSelector(getClaimStage(reward.id));
  const told = getClaimingStatusFromReward(reward.state);
  const status = stage && told !== 'claimed' ? 'claiming' : told;

  const succeed = useEffectEvent(() => {
    const { fee: payment, request } = getClaimPurposes(reward.id);
    dispatch(paymentNotesActions.settled([payment, request]));
    dispatch(learnActions.setClaimStage({ id: reward.id }));
    dispatch(readBalancesAgain());
    onSuccess();
  });
  const isPaid = stage === 'paid';
  const isArrived = isPaid && told === 'claimed';
  useEffect(() => {
    if (isArrived) succeed();
  }, [isArrived]);

  // A reward that is on its way is looked for too, whoever has claimed it.
  const isAwaited = isFocused && (isPaid || (!stage && told === 'claiming')) && !isArrived;
  useEffect(() => {
    if (!isAwaited) return;
    let isCurrent = true;
    void (async () => {
      while (isCurrent) {
        // The answer arrives in the store, and so here. After a failure comes the next one.
        await dispatch(getLesson({ id: lessonId }));
        await sleep(PAUSE);
      }
    })();
    return () => void (isCurrent = false);
  }, [dispatch, isAwaited, lessonId]);

  const claim = async () => {
    analytics.trackEvent(claimEvent.CLICKED, getClaimParams(reward, lessonId));
    if (status !== 'awaiting' || getClaimStage(reward.id)(store.getState())) return;
    dispatch(learnActions.setClaimStage({ id: reward.id, stage: 'paying' }));
    try {
      await BackgroundTasks.run(() => payForReward(store, { reward, lessonId, fee }));
      if (isSameUser()) dispatch(learnActions.setClaimStage({ id: reward.id, stage: 'paid' }));
    } catch (error) {
      if (!isSameUser()) return;
      dispatch(learnActions.setClaimStage({ id: reward.id }));
      onError(error);
    }
  };

  return { claim, status };
}

export const getClaimParams = ({ amount_human, token_name }: GrantedReward, lessonId: Id) => ({
  lesson_id: lessonId,
  amount: amount_human,
  currency: token_name,
});

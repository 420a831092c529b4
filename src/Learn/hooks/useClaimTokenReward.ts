/*
 * Derives one status for a lesson's reward from three sources: the state the server told, the
 * claim stage in the slice, and the notes of the fee and request payments. A claim sets the stage
 * to 'paying', then to 'paid'; from then on the lesson is asked for again until its reward reads
 * as claimed. That settles the notes, drops the stage and calls `onSuccess`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { useAskAgain } from 'src/shared/hooks/useAskAgain';
import { useIsSameUser } from 'src/shared/hooks/useIsSameUser';
import { useMount } from 'src/shared/hooks/useMount';
import { getPaymentRecord, paymentNotesActions } from 'src/shared/payments/paymentNotesSlice';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import type { Id } from 'src/utils/ids';
import { claimEvent } from '../events';
import { useLearnClaimFee } from '../flags';
import { getClaimingStatusFromReward, type ClaimingStatus } from '../store/claimStatus';
import { getLesson } from '../store/learnRequests';
import { getClaimStage } from '../store/learnSelectors';
import { learnActions } from '../store/learnSlice';
import type { GrantedReward } from '../store/records';
import { getClaimPurposes, lookUpClaimFee, payForReward } from '../store/rewardClaim';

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
  const purposes = getClaimPurposes(reward.id);
  const payment = useAppSelector(getPaymentRecord(purposes.fee));
  const request = useAppSelector(getPaymentRecord(purposes.request));
  // The app may have ended before it heard of a payment.
  const [isLookedUp, setLookedUp] = useState(!payment || stage !== undefined);
  useMount(() => {
    // With a payment note but no stage, the status stays 'claiming' until this lookup ends.
    // `finally` ends it on failure too, so the card isn't held in that state.
    if (!isLookedUp) void lookUpClaimFee(store, reward.id).finally(() => setLookedUp(true));
  });

  const told = getClaimingStatusFromReward(reward.state);
  const isPaid = stage === 'paid' || payment?.state === 'paid';
  const isBegun = payment !== undefined || request !== undefined;
  // The order of the checks decides. With no stage, the lookup over and a payment whose state is
  // 'unknown', the result is 'inDoubt', although `isBegun` holds as well and would give
  // 'awaiting'.
  const getStatus = (): ClaimingStatus => {
    if (told === 'claimed') return told;
    if (stage || isPaid || !isLookedUp) return 'claiming';
    if (payment?.state === 'unknown') return 'inDoubt';
    // The server counts a reward as being claimed once it was asked for, but its fee isn't paid.
    return isBegun ? 'awaiting' : told;
  };
  const status = getStatus();

  const succeed = useEffectEvent(() => {
    dispatch(paymentNotesActions.settled([purposes.fee, purposes.request]));
    dispatch(learnActions.setClaimStage({ id: reward.id }));
    dispatch(readBalancesAgain());
    onSuccess();
  });
  // Success waits while the stage is 'paying', as `payForReward` hasn't returned yet. A reward
  // that is claimed but has neither a paid stage nor notes, such as one settled earlier, doesn't
  // run `onSuccess` again.
  const isArrived = told === 'claimed' && stage !== 'paying' && (isPaid || isBegun);
  useEffect(() => {
    if (isArrived) succeed();
  }, [isArrived]);

  // A reward that is on its way is looked for too, whoever has claimed it.
  const isAwaited = isFocused && stage !== 'paying' && (isPaid || told === 'claiming') && !isArrived;
  // The answer arrives in the store, and so here.
  useAskAgain(isAwaited, () => dispatch(getLesson({ id: lessonId })), PAUSE);

  const claim = async () => {
    analytics.trackEvent(claimEvent.CLICKED, getClaimParams(reward, lessonId));
    // The stage is read from the store, not from this render: a second tap before the next render
    // finds 'paying' there and doesn't pay twice.
    if (status === 'claiming' || status === 'claimed' || getClaimStage(reward.id)(store.getState())) return;
    dispatch(learnActions.setClaimStage({ id: reward.id, stage: 'paying' }));
    try {
      await BackgroundTasks.run(() => payForReward(store, { reward, lessonId, fee }));
      // The user may have changed during the payment; its outcome must not touch the state or the
      // callbacks of another one.
      if (isSameUser()) dispatch(learnActions.setClaimStage({ id: reward.id, stage: 'paid' }));
    } catch (error) {
      if (!isSameUser()) return;
      // Without this the stage would stay 'paying', and the check at the top of `claim` would turn
      // down another try.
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

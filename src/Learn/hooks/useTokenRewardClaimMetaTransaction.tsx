/*
 * Offers the claim as a swipe whose transactions go through a relayer. Before they start,
 * `ensureNeeded` reads the lesson anew and, if that shows no claim, consults the note of an
 * earlier payment. A reward found claimed makes it throw, and the failure callback turns that into
 * a completion. `isClaimed` carries the finding from the one to the other.
 */
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { readAfterChange } from 'src/shared/api/fresh';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { isGivenUp } from 'src/shared/payments/doubt';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import type { PaymentTrace } from 'src/shared/payments/paymentNotesSlice';
import { usePaymentNote } from 'src/shared/payments/usePaymentNote';
import { findsPurpose } from 'src/shared/relayer/addedClaim';
import { isRelayerFee, type DecodedTransaction } from 'src/shared/relayer/deserialization';
import { judgeRun } from 'src/shared/relayer/judgeRun';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppStore } from 'src/shared/store/hooks';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import type { FeeableActionCallbacks, FeeableActionConfigs } from 'src/shared/ui/FeeableAction/types';
import { isSameId, type Id } from 'src/utils/ids';
import { learnApi } from '../store/learnRequests';
import { getClaimPurposes } from '../store/rewardClaim';
import { isMetaTokenRewardClaimed } from '../store/rewardClaims';

const messages = {
  cta: { id: 'Learn.hooks.useTokenRewardClaimMetaTransaction.cta', defaultMessage: 'Swipe to claim' },
};

/** The claim of a partner's tokens as a relayed operation. */
export function useTokenRewardClaimMetaTransaction(
  { rewardId, lessonId }: { rewardId: Id; lessonId: Id },
  onCompleted: () => void,
  onError: (error?: unknown) => void,
) {
  const { formatMessage } = useIntl();
  const store = useAppStore();
  const { dispatch } = store;
  const { id, regenerateId } = useQuoteId('token_reward_claim_payment', { renewOnMount: true });
  const purpose = getClaimPurposes(rewardId).fee;
  const { record, keepNote } = usePaymentNote(purpose);
  /** The reward was claimed by another phone, or by a payment whose answer was lost. */
  const isClaimed = useRef(false);
  const entity = { id: String(rewardId), type: 'token_reward_claim_payment' } as const;

  const configs: FeeableActionConfigs = {
    shouldUpdateBalanceImmediately: true,
    regenerateQuoteId: regenerateId,
    renderActive: () => formatMessage(messages.cta),
  };

  const complete = () => {
    dispatch(readBalancesAgain());
    onCompleted();
  };

  const findEarlierEnd = async (trace?: PaymentTrace) => {
    if (!trace) return 'unknown';
    // Imported on demand, as it is needed only when an earlier payment left a trace to follow.
    const { findTracedEnd } = await import('src/shared/payments/findTracedEnd');
    const found = await findTracedEnd(store, trace, {
      isPurpose: findsPurpose(store.getState(), entity.type),
    });
    return found.end;
  };

  /** The server may be slow to see a payment whose end was not told, or came while this screen was closed. */
  const wasPaid = async () => {
    // Only a record in doubt needs the lookup: 'paid' gives true at once, and no record or another
    // state gives false.
    if (record?.state !== 'unknown') return record?.state === 'paid';
    const note = new PaymentNote(store, purpose);
    const end = await findEarlierEnd(record.trace);
    if (end === 'done') note.end(end);
    // While the earlier payment's end is unknown, throwing keeps the reward from being paid for
    // twice. Once the note counts as given up, the result is false and a new claim may go ahead.
    if (end === 'unknown' && !isGivenUp(note, 'awaited')) throw new UnknownOutcomeError();
    return end === 'done';
  };

  const ensureNeeded = async () => {
    // `unwrap` throws when the lesson can't be read, so the claim doesn't go on without knowing
    // the reward's state.
    const lesson = await dispatch(readAfterChange(learnApi.endpoints.getLesson, lessonId)).unwrap();
    const reward = lesson.quiz_latest_attempt?.token_reward;
    // The ids are compared because the latest attempt may carry another reward. `wasPaid` runs
    // only when the server doesn't show this one as claimed.
    isClaimed.current =
      (isSameId(reward?.id, rewardId) && isMetaTokenRewardClaimed(reward?.state)) || (await wasPaid());
    if (isClaimed.current) throw new Error('The reward is claimed already');
  };

  // Leaves out the relayer's fee, so that a run is judged by the claim itself.
  const isPurpose = (transaction: DecodedTransaction) => !isRelayerFee(transaction);
  const callbacks: FeeableActionCallbacks = {
    onTransactionsBeforeStarted: ensureNeeded,
    onTransactionsCompleted: complete,
    onTransactionsFailed(error, progress) {
      // A failure may come after the claim went through, so the run's progress is judged first:
      // 'done' completes, 'unknown' is told as doubt, and otherwise the error is passed on.
      const end = judgeRun(progress, isPurpose);
      if (end === 'done' || isClaimed.current) complete();
      else onError(end === 'unknown' ? new UnknownOutcomeError() : error);
    },
    onLoadQuoteFailed: onError,
  };

  // `id` as the key mounts the action anew for each new quote, without state from the last one.
  return {
    render: () => (
      <FeeableAction key={id} {...{ id, entity, configs }} callbacks={keepNote({ isPurpose }, callbacks)} />
    ),
  };
}

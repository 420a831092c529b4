/*
 * Gathers what the trivia components need into one object: the stored pool and progress, the state
 * of the fee, the status worked out from them, and the operations that act on the store.
 */
import { useMemo } from 'react';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { feature_wallet_trivia_join_after_start_enabled } from '../flags';
import { getFeeState, getIsFeeUnpaid } from '../store/joinRun';
import { createTriviaOperations } from '../store/triviaOperations';
import { getTriviaState } from '../store/triviaSelectors';
import { getTriviaStatus } from '../store/triviaStatus';

/** The promoted pool. It has no timer: what depends on the clock changes when the caller is drawn again. */
export function useTrivia() {
  const store = useAppStore();
  const { pool, membership, questions, blurbs, isJoining } = useAppSelector(getTriviaState);
  const isFeeUnpaid = useAppSelector(getIsFeeUnpaid);
  // An unknown fee counts as paid when the status is worked out; isFeeUnknown lets callers tell
  // the two apart.
  const feeState = useAppSelector(getFeeState);
  const canJoinLate = Boolean(useFeatureFlag(feature_wallet_trivia_join_after_start_enabled));
  // Made once for each store, so the functions keep their identity between draws.
  const operations = useMemo(() => createTriviaOperations(store), [store]);
  return {
    pool,
    membership,
    questions,
    blurbs,
    isJoining,
    isFeeUnpaid,
    isFeeUnknown: feeState === 'unknown',
    ...getTriviaStatus(pool, membership, canJoinLate, feeState === 'paid' || feeState === 'unknown'),
    ...operations,
  };
}

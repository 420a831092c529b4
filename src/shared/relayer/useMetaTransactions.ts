import { useMemo } from 'react';
import { readAfterChange } from 'src/shared/api/fresh';
import { useWhileInFront } from 'src/shared/hooks/useWhileInFront';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { metaApi } from './metaApi';
import { getIds, getPendingSequence, getProcessing } from './metaSelectors';
import { withDeadline } from './withDeadline';

/** Which operations run through the relayer. */
const metaTransactions = featureFlag('feature_meta_txns', {
  debug: false,
  rewardsOptIn: false,
  rewardsPurchase: false,
  jarsStake: false,
  jarsRestake: false,
  jarsWithdraw: false,
  pollsVote: false,
});
const compactFees = featureFlag('feature_meta_txns_compact', false);
const discounts = featureFlag('feature_meta_txns_discounts', false);

/** What features need to know of relayed operations: which are on, their quote ids, and what is still pending. */
export function useMetaTransactions() {
  const dispatch = useAppDispatch();
  const flags = useFeatureFlag(metaTransactions);
  const ids = useAppSelector(getIds);
  const processing = useWhileInFront(useAppSelector(getProcessing));
  const compact = useFeatureFlag(compactFees);
  const discountsEnabled = useFeatureFlag(discounts);
  const transaction = useAppSelector(getPendingSequence);

  const pending = useMemo(
    () => ({
      /** The sequence that the relayer still holds from an earlier run. */
      transaction,
      cancel: (id: string) => withDeadline(dispatch(metaApi.endpoints.deleteTransaction.initiate(id))),
      /** Asks the relayer for it. Resolves in any case; `unwrap()` of the result fails when there is no answer. */
      fetch: () =>
        withDeadline(dispatch(readAfterChange(metaApi.endpoints.getAcceptedTransaction, undefined))),
    }),
    [dispatch, transaction],
  );

  return { ...flags, ids, processing, compact, discountsEnabled, pending };
}

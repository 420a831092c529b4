import { useState } from 'react';
import { useJarsReading } from 'src/Grow/hooks/useJarReads';
import { getOnChainInterest } from 'src/Grow/store/jarsSelectors';
import { getAvailableMintedAmount } from 'src/shared/chain/balances/balancesSelectors';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { useAppSelector } from 'src/shared/store/hooks';
import { ROZIV_REWARDS, tokenRewardsApi } from '../store/tokenRewardsApi';

/** A source that stays silent for so long must not hide what the others owe. */
const PATIENCE = 8000;

const getRewardsRead = tokenRewardsApi.endpoints.fetchTokenRewards.select(ROZIV_REWARDS);

/**
 * Whether the claimable total may be shown: each of its sources has answered, in this run or an earlier one. A part of
 * it is shown in the end, but "nothing" only when all have said so.
 */
export function useIsClaimTotalDue(isAnythingOwed: boolean): boolean {
  const { isKnown: areJarsLoaded } = useJarsReading();
  const areOthersLoaded = useAppSelector((state) =>
    Boolean(getAvailableMintedAmount(state) && getOnChainInterest(state) && getRewardsRead(state).data),
  );
  const [isOverdue, setOverdue] = useState(false);
  const isWhole = areJarsLoaded && areOthersLoaded;
  useTimeout(() => setOverdue(true), isWhole ? undefined : PATIENCE);
  return isWhole || (isOverdue && isAnythingOwed);
}

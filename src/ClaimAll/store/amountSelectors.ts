import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { getLiveInterest } from 'src/Grow/store/jarsSelectors';
import { getAvailableMintedAmount } from 'src/shared/chain/balances/balancesSelectors';
import { ZeroAmount, sumRozivAmounts, toRozivAmount } from 'src/utils/amounts';
import type { BN } from 'src/utils/decimal';
import { sum } from 'src/utils/lists';
import { getClaimableInterest, getClaimableJarsNumber, getTokenRewards } from './claimAllSelectors';
import { RewardCause } from './tokenRewardsApi';

export const getMintedAmount = (state: RootState) => getAvailableMintedAmount(state) ?? ZeroAmount;

export const getTokenRewardsAmount = createSelector([getTokenRewards], (rewards) =>
  toRozivAmount(sum(rewards, ({ amount_crypto }) => amount_crypto)),
);

/** The rewards' sum for each cause; 0 for a known cause without rewards. */
export const getTokenRewardsMap = createSelector([getTokenRewards], (rewards) => {
  const causes = [...Object.values(RewardCause), ...rewards.map(({ cause_type }) => cause_type)];
  const sumOf = (cause: string) =>
    sum(rewards, ({ cause_type, amount_human }) => (cause_type === cause ? amount_human : 0));
  return Object.fromEntries(causes.map((cause) => [cause, sumOf(cause)])) as Record<RewardCause, BN>;
});

/** All that waits to be claimed at this moment. */
export const getLiveClaimTotal = createSelector(
  [getMintedAmount, getLiveInterest, getTokenRewardsAmount],
  (...amounts) => sumRozivAmounts(amounts),
);

/** What the sheet offers. Its interest is that of the opening, so the offer stands still while the user reads it. */
export const getFixedClaimTotal = createSelector(
  [getMintedAmount, getClaimableInterest, getTokenRewardsAmount, getClaimableJarsNumber],
  (mintedAmount, interest, tokenRewards, interestsAmount) => ({
    total: sumRozivAmounts([mintedAmount, interest, tokenRewards]),
    mintedAmount,
    interest,
    /** The number of jars that the interest comes from. */
    interestsAmount,
  }),
);

import type { RootState } from 'src/App/store/rootReducer';
import { getIsMintedMoreThanZero } from 'src/shared/chain/balances/balancesSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { getFixedClaimTotal, getLiveClaimTotal } from '../store/amountSelectors';
import { getShouldFreezeBalance } from '../store/claimAllSelectors';

/** The widget's total, which ticks. It is held at 0 while the sources are read again after a claim. */
export const getDisplayingMintedRoziv = (state: RootState) =>
  getShouldFreezeBalance(state) ? 0 : Number(getLiveClaimTotal(state).human);

/** What the widget's face depends on. */
export const useClaimAllAmount = () => ({
  isMintedMoreThanZero: useAppSelector(
    (state) => getShouldFreezeBalance(state) || getDisplayingMintedRoziv(state) > 0,
  ),
  isMintedSteps: useAppSelector(getIsMintedMoreThanZero),
});

/** The sheet's total. */
export const useFixedClaimTotal = () => useAppSelector(getFixedClaimTotal);

import { getIsMintedMoreThanZero } from 'src/shared/chain/balances/balancesSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { getFixedClaimTotal, getLiveClaimTotal } from '../store/amountSelectors';
import { getShouldFreezeBalance } from '../store/claimAllSelectors';

/** The widget's total. It is held at 0 while the sources are read again after a claim. */
export function useClaimAllAmount() {
  const isFrozen = useAppSelector(getShouldFreezeBalance);
  const total = Number(useAppSelector(getLiveClaimTotal).human);
  return {
    displayingMintedRoziv: isFrozen ? 0 : total,
    isMintedMoreThanZero: isFrozen || total > 0,
    isMintedSteps: useAppSelector(getIsMintedMoreThanZero),
  };
}

/** The sheet's total. */
export const useFixedClaimTotal = () => useAppSelector(getFixedClaimTotal);

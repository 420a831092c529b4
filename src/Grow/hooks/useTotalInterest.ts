import { useAppSelector } from 'src/shared/store/hooks';
import { sumRozivAmounts, toRozivAmount } from 'src/utils/amounts';
import { BN } from 'src/utils/decimal';
import { getJars } from '../store/cacheSelectors';
import { getCalculatedNonClaimableInterest, getLiveInterest } from '../store/jarsSelectors';

/** Whether there is interest to claim. Unlike its amount, this doesn't change with every tick. */
export const useHasInterest = () => useAppSelector((state) => new BN(getLiveInterest(state).roziv).gt(0));

/** The jars' unpaid interest as it runs. That of legacy jars can't be claimed. */
export function useTotalInterest() {
  const claimableInterest = useAppSelector(getLiveInterest);
  const nonClaimableInterest = toRozivAmount(useAppSelector(getCalculatedNonClaimableInterest));
  return {
    hasClaimableInterest: new BN(claimableInterest.roziv).gt(0),
    claimableInterest,
    nonClaimableInterest,
  };
}

export function useTotalClaimableBalance() {
  const { hasClaimableInterest, claimableInterest, nonClaimableInterest } = useTotalInterest();
  const claimed = useAppSelector(getJars).map(({ claimed_balance_amount }) => claimed_balance_amount);
  return {
    isClaimable: hasClaimableInterest,
    hasInterest: hasClaimableInterest,
    /** All that the user's jars have ever earned. */
    lifetimeInterest: sumRozivAmounts([...claimed, claimableInterest, nonClaimableInterest]).human,
    localComputedInterest: claimableInterest,
  };
}

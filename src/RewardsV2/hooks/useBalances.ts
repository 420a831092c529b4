/*
 * Gives the available and the staked balance as BN numbers, ready for arithmetic.
 */
import { useMemo } from 'react';
import { useStakedBalance } from 'src/Grow/hooks/useStakedBalance';
import { getFormattedAvailableRozivBalance } from 'src/shared/chain/balances/balancesSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { BN } from 'src/utils/decimal';

/** What the user can spend and what is in jars. */
export function useBalances() {
  const available = useAppSelector(getFormattedAvailableRozivBalance);
  const { human: staked } = useStakedBalance();
  // Each `new BN` is a new object, so without the memo whoever depends on it would see a change in
  // every render.
  const availableBalance = useMemo(() => new BN(available), [available]);
  const stakedBalance = useMemo(() => new BN(staked), [staked]);
  return { availableBalance, stakedBalance };
}

import { useMinimumStakingAmount } from 'src/Rewards/flags';
import { getFormattedAvailableRozivBalance } from 'src/shared/chain/balances/balancesSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { BN } from 'src/utils/decimal';

/** Whether the user has the least that starts a jar. Both amounts are whole tokens. */
export function useCanGrow() {
  const available = new BN(useAppSelector(getFormattedAvailableRozivBalance));
  const minimum = useMinimumStakingAmount();
  return { available, minimum, canGrow: available.gte(minimum) };
}

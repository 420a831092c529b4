import { getFormattedAvailableRozivBalance } from 'src/shared/chain/balances/balancesSelectors';
import { useAvailableReading } from 'src/shared/chain/balances/balanceReadings';
import { useMinimumStakingAmount } from 'src/shared/store/config/sharedFlags';
import { useAppSelector } from 'src/shared/store/hooks';
import { BN } from 'src/utils/decimal';

/**
 * Whether the user has the least that starts a jar. A balance that has not been read forbids nothing: the screens of a
 * new jar wait for it.
 */
export function useCanGrow() {
  const available = new BN(useAppSelector(getFormattedAvailableRozivBalance));
  const minimum = useMinimumStakingAmount();
  const reading = useAvailableReading();
  return { available, minimum, reading, canGrow: !reading.isKnown || available.gte(minimum) };
}

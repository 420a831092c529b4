import { useMemo } from 'react';
import { getAvailableNearBalance } from 'src/shared/chain/balances/balancesSelectors';
import { useNearReading } from 'src/shared/chain/balances/balanceReadings';
import { NEAR_GAS_RESERVE } from 'src/shared/chain/sendNear';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useMetadata } from 'src/shared/hooks/useMetadata';
import { useAppSelector } from 'src/shared/store/hooks';
import { getHumanAmount, NEAR_DECIMALS } from 'src/utils/amounts';
import type { DecimalValue } from 'src/utils/decimal';

/** In NEAR: what a plain transfer usually costs. */
const GAS_FEE = 0.000045;

/** The user's NEAR, for the summary of a transfer. */
export function useBalance() {
  const available = useAppSelector(getAvailableNearBalance);
  const decimals = useMetadata(TokenSymbol.NEAR)?.decimals ?? NEAR_DECIMALS;
  const reading = useNearReading();

  const amounts = useMemo(() => {
    const availableHuman = getHumanAmount(available, decimals);
    return {
      gasFee: GAS_FEE,
      availableHuman,
      /** Whether the balance pays for the amount and its gas. */
      isEnoughBalance: (amount: DecimalValue) => availableHuman.minus(NEAR_GAS_RESERVE).gte(amount),
    };
  }, [available, decimals]);
  return { ...amounts, reading };
}

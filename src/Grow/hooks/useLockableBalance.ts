import { useMemo } from 'react';
import { makeGetFormattedAvailableRozivBalanceWithoutFee } from 'src/shared/chain/balances/balancesSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import type { Tokens } from 'src/utils/decimal';
import { useDeFiJarsConfig } from './useDeFiJarsConfig';

/** What can go into a new jar: the available balance less the fee. */
export function useLockableBalance(): Tokens {
  const { stake } = useDeFiJarsConfig().gasFees;
  return useAppSelector(
    useMemo(() => makeGetFormattedAvailableRozivBalanceWithoutFee({ fixed: stake, rate: 0 }), [stake]),
  );
}

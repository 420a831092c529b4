import { useMemo } from 'react';
import { makeGetFormattedAvailableRozivBalanceWithoutFee } from 'src/shared/chain/balances/balancesSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { useDeFiJarsConfig } from './useDeFiJarsConfig';

/** Whole tokens that can go into a new jar: the available balance less the fee. */
export function useLockableBalance(): string {
  const { stake } = useDeFiJarsConfig().gasFees;
  return useAppSelector(
    useMemo(() => makeGetFormattedAvailableRozivBalanceWithoutFee({ fixed: stake, rate: 0 }), [stake]),
  );
}

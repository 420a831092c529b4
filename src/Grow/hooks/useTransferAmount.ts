import { useMemo } from 'react';
import { getRozivDecimals } from 'src/shared/chain/balances/balancesSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { getTokenAmount } from 'src/utils/amounts';
import { toWireAmount } from 'src/utils/decimal';
import type { TransferAmount } from '../model/transferAmount';

/** The same amounts in base units. */
export function useTransferAmount({ total, clear, fee }: TransferAmount): TransferAmount {
  const decimals = useAppSelector(getRozivDecimals);
  return useMemo(() => {
    const toUnits = (amount: string) => toWireAmount(getTokenAmount(amount, decimals));
    return { total: toUnits(total), clear: toUnits(clear), fee: toUnits(fee) };
  }, [clear, decimals, fee, total]);
}

import { useMemo } from 'react';
import { getTokenAmount } from 'src/utils/amounts';
import { toWireAmount } from 'src/utils/decimal';
import type { TransferAmount } from 'src/utils/transferAmount';

/** Amounts of whole tokens in base units. */
export function useTransferAmount({ total, clear, fee }: TransferAmount, decimals: number): TransferAmount {
  return useMemo(() => {
    const toUnits = (amount: string) => toWireAmount(getTokenAmount(amount, decimals));
    return { total: toUnits(total), clear: toUnits(clear), fee: toUnits(fee) };
  }, [clear, decimals, fee, total]);
}

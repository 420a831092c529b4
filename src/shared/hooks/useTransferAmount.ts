/*
 * Converts the three parts of a transfer alike. The memo depends on the amounts, not on the object
 * around them, so a new object with unchanged amounts costs nothing.
 */
import { useMemo } from 'react';
import { getTokenAmount } from 'src/utils/amounts';
import { toWireAmount, type Tokens, type Units } from 'src/utils/decimal';
import type { TransferAmount } from 'src/utils/transferAmount';

export function useTransferAmount(
  { total, clear, fee }: TransferAmount,
  decimals: number,
): TransferAmount<Units> {
  return useMemo(() => {
    const toUnits = (amount: Tokens) => toWireAmount(getTokenAmount(amount, decimals));
    return { total: toUnits(total), clear: toUnits(clear), fee: toUnits(fee) };
  }, [clear, decimals, fee, total]);
}

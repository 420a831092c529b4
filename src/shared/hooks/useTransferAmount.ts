import { useMemo } from 'react';
import type { PaymentAmount } from 'src/shared/chain/sendToken';
import { getTokenAmount } from 'src/utils/amounts';
import { toWireAmount } from 'src/utils/decimal';

/** Amounts of whole tokens in base units. */
export function useTransferAmount({ total, clear, fee }: PaymentAmount, decimals: number): PaymentAmount {
  return useMemo(() => {
    const toUnits = (amount: string) => toWireAmount(getTokenAmount(amount, decimals));
    return { total: toUnits(total), clear: toUnits(clear), fee: toUnits(fee) };
  }, [clear, decimals, fee, total]);
}

import type { PaymentAmount } from 'src/shared/chain/sendToken';
import { BN, cut } from 'src/utils/decimal';

/** `clear` arrives, `fee` is charged beside it, `total` is both. The unit is the caller's. */
export type TransferAmount = PaymentAmount;

/** Of an empty entry. */
export const zero: TransferAmount = { total: '', clear: '', fee: '' };

export const feeLess = (total: string): TransferAmount => ({ total, clear: total, fee: '0' });

/** The fee comes on top, cut to hundredths. `rate` is a share of the amount. */
export function getAmountAndFee(
  text: string,
  { rate, fixed }: { rate: number; fixed: number },
): TransferAmount {
  if (text === '') return zero;
  const amount = new BN(text);
  const fee = cut(amount.times(rate).plus(fixed), 2);
  return { total: amount.plus(fee).toString(), clear: amount.toString(), fee: fee.toString() };
}

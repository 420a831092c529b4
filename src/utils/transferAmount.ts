import { BN, cut, type Tokens, type Units } from './decimal';

/** What a payment moves: `clear` to the receiver, `fee` beside it, `total` in all. */
export interface TransferAmount<Amount extends Tokens | Units = Tokens> {
  total: Amount;
  clear: Amount;
  fee: Amount;
}

/** What an empty entry amounts to. */
export const zero: TransferAmount = { total: '', clear: '', fee: '' };

export const feeLess = <Amount extends Tokens | Units>(total: Amount): TransferAmount<Amount | '0'> => ({
  total,
  clear: total,
  fee: '0',
});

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

/*
 * Settles which product and amount an operation on a jar deals with, and splits the payment into
 * total, clear amount and fee. An existing jar takes precedence over the choice kept in the store.
 */
import { useAppSelector } from 'src/shared/store/hooks';
import { BN } from 'src/utils/decimal';
import { getJarByIndex } from '../store/cacheSelectors';
import { getSelectedAmount, getSelectedProductId } from '../store/jarsSelectors';
import { getJarProductById } from '../store/productSelectors';
import { useTransferAmount } from './useTransferAmount';

/** What an operation is about: the jar with this index, or else what was chosen for a new one. */
export function useJarDataForCreation(fee: number, jarIndex?: number | string) {
  const jar = useAppSelector(getJarByIndex(jarIndex));
  const selectedAmount = useAppSelector(getSelectedAmount);
  const selectedProduct = useAppSelector((state) => getJarProductById(getSelectedProductId(state))(state));
  // Falls back to '0' when there is neither a jar nor a chosen amount.
  const size = jar?.principal_amount.human ?? selectedAmount ?? '0';
  // A size of 5 with a fee of 0.5 gives a total of 5.5 and a clear amount of 5.
  const transferAmount = useTransferAmount({
    total: new BN(size).plus(fee).toString(),
    clear: size,
    fee: new BN(fee).toString(),
  });
  // A jar without a known product yields none, rather than the product chosen for another jar.
  return { jar, size, transferAmount, product: jar ? jar.product : selectedProduct };
}

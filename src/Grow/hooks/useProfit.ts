import { useIntl } from 'react-intl';
import { useAppSelector } from 'src/shared/store/hooks';
import { BN, type DecimalValue } from 'src/utils/decimal';
import { getTermProfit } from '../model/maths';
import { getJarByIndex } from '../store/cacheSelectors';
import { getSelectedAmount, getSelectedProductId } from '../store/jarsSelectors';
import { getJarProductById } from '../store/productSelectors';

const messages = {
  profit: { id: 'Grow.hooks.useProfit.profit', defaultMessage: '{amount, number, ::.##}' },
  accurateProfit: {
    id: 'Grow.hooks.useProfit.accurateProfit',
    defaultMessage: '{amount, number, ::.######}',
  },
  profitUndefined: { id: 'Grow.hooks.useProfit.profitUndefined', defaultMessage: '-' },
};

/** A smaller profit shows with more decimals, or it would read as none. */
export const MIN_VALUE_TO_ACCURATE = 0.01;

/** The message that writes a profit as its `amount`. */
export const profitMessage = (profit: DecimalValue) =>
  new BN(profit).gte(MIN_VALUE_TO_ACCURATE) ? messages.profit : messages.accurateProfit;

/**
 * What a whole term earns, as text: for a typed amount out of a balance, for a jar, or else for the product and
 * amount that were chosen for a new jar.
 */
export function useDeFiProductProfit(balance?: BN, amount?: BN, jarIndex?: number | string): string {
  const { formatMessage } = useIntl();
  const jar = useAppSelector(getJarByIndex(jarIndex));
  const selectedProduct = useAppSelector((state) => getJarProductById(getSelectedProductId(state))(state));
  const selectedAmount = useAppSelector(getSelectedAmount);

  const principal = amount ?? jar?.principal_amount.human ?? selectedAmount ?? 0;
  const profit = getTermProfit(jar?.product ?? selectedProduct, principal);
  const isUnpayable = balance && amount && (balance.isNaN() || amount.isZero() || amount.gt(balance));
  if (isUnpayable || profit.isNaN()) return formatMessage(messages.profitUndefined);
  return formatMessage(profitMessage(profit), { amount: profit.toString() });
}

import type { Tokens } from 'src/utils/decimal';
import { PaymentMethodType, type PaymentMethod } from '../../trade/records';
import { useAvailableTradeCurrencies } from './useAvailableTradeCurrencies';

/** What the user has to pay with. Empty until it has been read. */
export function useBalance(paymentMethod?: PaymentMethod): Tokens | number {
  const { crypto } = useAvailableTradeCurrencies();
  if (!paymentMethod) return 0;
  if (paymentMethod.type === PaymentMethodType.FIAT) return '0';
  return crypto.find(({ symbol }) => symbol === paymentMethod.data.symbol)?.balance ?? '0';
}

/*
 * Builds the call that opens the top-up sheet, filled in with a trade's currency, amount and
 * token. The general hook gives an opener only for a purchase paid in fiat; the other one feeds it
 * NEAR, the first listed currency and the lower limit of that pair.
 */
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useAppSelector } from 'src/shared/store/hooks';
import type { TopUpParams } from 'src/TopUp/sheets';
import { getIsLoadingPaymentWidget } from 'src/TopUp/store/topUpSlice';
import type { Tokens } from 'src/utils/decimal';
import { PaymentMethodType } from '../../trade/records';
import { useAvailableTradeCurrencies } from './useAvailableTradeCurrencies';
import { useMoonpayLimits } from './useMoonpayLimits';

export const DEFAULT_FIAT = 'USD';

/** Hands a purchase with a currency to the top-up sheet. */
export function useTradeTopUp(amount: Tokens, crypto?: string, fiat?: string, type?: PaymentMethodType) {
  const { navigate } = useAppNavigation();
  const isLoading = useAppSelector(getIsLoadingPaymentWidget);
  // Comes after both hooks, so that they run on each render. `loading` is false here, so a payment
  // widget that is loading doesn't make a crypto trade busy.
  if (!crypto || !fiat || type !== PaymentMethodType.FIAT) return { open: undefined, loading: false };
  const customParams = { fiat_symbol: fiat.toLowerCase(), crypto_amount: amount, crypto_symbol: crypto };
  return {
    // `customParams` goes last, so what a caller passes can't replace the trade's own figures.
    open: (params: Omit<TopUpParams, 'customParams'> = {}) => navigate('TopUp', { ...params, customParams }),
    loading: isLoading,
  };
}

/** The same for the least NEAR that can be bought. */
export function usePopulateMoonpayWithMinimum() {
  const { fiat } = useAvailableTradeCurrencies();
  const code = fiat[0]?.symbol ?? DEFAULT_FIAT;
  const { moonpayLimits } = useMoonpayLimits(TokenSymbol.NEAR, code, PaymentMethodType.FIAT);
  return useTradeTopUp(String(moonpayLimits?.min ?? 0), TokenSymbol.NEAR, code, PaymentMethodType.FIAT);
}

import { useCallback } from 'react';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useAppDispatch } from 'src/shared/store/hooks';
import { DEFAULT_TOKEN_PRECISION, useTokensPrecision } from 'src/shared/ui/AnimatedAmount/tokenPrecision';
import { BN } from 'src/utils/decimal';
import { tradeApi } from '../../store/trade/marketApi';
import type { TradeToken } from '../../trade/records';
import { useAvailableTradeCurrencies } from './useAvailableTradeCurrencies';
import { useGetMinimumTradeData } from './useMinimumTrade';
import { useFiatSupportedCryptos } from './useTradeCurrencies';
import { DEFAULT_FIAT } from './useTradeTopUp';

const worthOf = ({ balance, rates }: TradeToken) => new BN(balance || 0).times(rates?.usd ?? 0);

/** Proposes how to pay for a token, and the smallest amount, if the user has enough of the payment. */
export function useGetOrderlyDefaultValues() {
  const { crypto } = useAvailableTradeCurrencies();
  const getMinimumTradeData = useGetMinimumTradeData();
  const precisions = useTokensPrecision();

  const getOrderlyDefaultValues = useCallback(
    async (purchase: string, payment?: string) => {
      const byWorth = [...crypto].sort((one, other) => worthOf(other).comparedTo(worthOf(one)) ?? 0);
      const excluded: string[] = [TokenSymbol.ROZIV, purchase];
      const candidate = byWorth.find(({ symbol }) =>
        payment ? symbol === payment : !excluded.includes(symbol),
      );
      const smallest = candidate && (await getMinimumTradeData(purchase, candidate.symbol));
      if (!smallest?.uiSellQuantity.lte(candidate?.balance || 0)) return undefined;
      const precision = precisions[purchase] ?? DEFAULT_TOKEN_PRECISION;
      return {
        paymentMethod: candidate!.symbol,
        amount: smallest.uiPurchaseQuantity.decimalPlaces(precision, BN.ROUND_UP),
      };
    },
    [crypto, getMinimumTradeData, precisions],
  );
  return { getOrderlyDefaultValues };
}

/** The same for a currency. */
export function useGetMoonpayDefaultValues() {
  const dispatch = useAppDispatch();
  const { fiat: currencies } = useAvailableTradeCurrencies();
  const fiatSupported = useFiatSupportedCryptos();

  const getMoonpayDefaultValues = useCallback(
    async (token: string, fiat?: string) => {
      if (!fiatSupported.includes(token)) return undefined;
      const codes = currencies.map(({ symbol }) => symbol);
      const paymentMethod = fiat && codes.includes(fiat) ? fiat : (codes[0] ?? DEFAULT_FIAT);
      const { getMoonpayLimits } = tradeApi.endpoints;
      const request = getMoonpayLimits.initiate({ token, fiat: paymentMethod }, { subscribe: false });
      const { data } = await dispatch(request);
      return data?.min ? { amount: new BN(data.min), paymentMethod } : undefined;
    },
    [currencies, dispatch, fiatSupported],
  );
  return { getMoonpayDefaultValues };
}

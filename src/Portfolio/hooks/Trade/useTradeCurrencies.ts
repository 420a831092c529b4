/*
 * Loads the available currencies on mount and narrows each side's list by the choice on the other.
 * A crypto payment only removes itself from what can be bought, whereas a fiat payment leaves just
 * the tokens on the feature flag's list. A symbol and a type are turned back into a payment method
 * by findPayment.
 */
import { useMemo } from 'react';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useMount } from 'src/shared/hooks/useMount';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { PaymentMethodType, type PaymentMethod, type TradeToken } from '../../trade/records';
import { useAvailableTradeCurrencies } from './useAvailableTradeCurrencies';

const fiatSupportedFlag = featureFlag<string[]>('feature_trade_fiat_supported_cryptos', [
  TokenSymbol.ROZIV,
  TokenSymbol.NEAR,
]);

/** The tokens that can be bought with a currency. */
export const useFiatSupportedCryptos = () => useFeatureFlag(fiatSupportedFlag);

/**
 * The position in this list is the rank in sorting.
 */
const FIRST: readonly string[] = [TokenSymbol.ROZIV, TokenSymbol.NEAR];

/** Roziv, NEAR, then all others by name. */
function compare({ symbol: one }: TradeToken, { symbol: other }: TradeToken): number {
  // Roziv ranks 0, NEAR 1 and the others 2. Two others differ by 0, so their names decide.
  const rank = (symbol: string) => (FIRST.includes(symbol) ? FIRST.indexOf(symbol) : FIRST.length);
  return rank(one) - rank(other) || one.localeCompare(other);
}

/** What can be bought with the chosen payment, and paid with for the chosen token. */
export function useTradeCurrencies(purchaseSymbol?: string, paymentSymbol?: string) {
  const { load, crypto, fiat, fiatFull, loading } = useAvailableTradeCurrencies();
  const fiatSupported = useFiatSupportedCryptos();
  useMount(load);

  const purchaseCrypto = useMemo(() => {
    const isFiat = fiatFull.some(({ symbol }) => symbol === paymentSymbol);
    // The filter makes a new array, which matters because sort works in place and would otherwise
    // reorder the shared list.
    return crypto
      .filter(({ symbol }) => (isFiat ? fiatSupported.includes(symbol) : symbol !== paymentSymbol))
      .sort(compare);
  }, [crypto, fiatFull, fiatSupported, paymentSymbol]);

  const paymentCrypto = useMemo(
    () => crypto.filter(({ symbol }) => symbol !== purchaseSymbol),
    [crypto, purchaseSymbol],
  );
  // Without a chosen token, or with one that is not sold for fiat, no currencies are offered.
  const isForSale = purchaseSymbol !== undefined && fiatSupported.includes(purchaseSymbol);
  const paymentFiat = useMemo(() => (isForSale ? fiat : []), [fiat, isForSale]);

  // Gives undefined for an unknown symbol. The token being bought is not found as a crypto
  // payment, while a currency is found whether or not it can buy that token.
  const findPayment = (symbol: string, type: PaymentMethodType): PaymentMethod | undefined => {
    const isChosen = (one: { symbol: string }) => one.symbol === symbol;
    if (type === PaymentMethodType.FIAT) {
      const data = fiatFull.find(isChosen);
      return data && { type, data };
    }
    const data = paymentCrypto.find(isChosen);
    return data && { type, data };
  };

  return { loading, purchaseCrypto, paymentCrypto, paymentFiat, findPayment };
}

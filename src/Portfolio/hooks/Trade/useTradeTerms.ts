/*
 * Derives from a trade form all that its screen has to know, without state of its own. The
 * exchange data feeds the validation, and the readings of the means and of the order book are
 * merged. Two gates come out of this: `isBusy` while something is still awaited, and `canGoOn` for
 * a valid trade with nothing pending.
 */
import { useBalanceState } from 'src/Dashboard/hooks/useBalanceState';
import { allOf } from 'src/shared/store/reading';
import type { TradeForm } from '../../trade/tradeForm';
import { useCheckOrderbook } from './useCheckOrderbook';
import { useExchangeData } from './useExchangeData';
import { useHasEnoughBalance } from './useHasEnoughBalance';
import { useFiatSupportedCryptos } from './useTradeCurrencies';
import { useTradeReading } from './useTradeReading';
import { useTradeTopUp } from './useTradeTopUp';
import { useValidation } from './useValidation';

/** What the chosen trade costs, and whether it can be made. With `isLoading` it isn't known yet what can be chosen. */
export function useTradeTerms(form: TradeForm, isLoading: boolean) {
  const { phase, amount, purchaseToken, paymentMethod } = form;
  const purchase = purchaseToken?.symbol;
  const exchange = useExchangeData(amount, purchaseToken, paymentMethod);
  // The exchange data is spread after the form, so it wins where both have a field, and its
  // `uiSellQuantity` is what gets validated as `sellQuantity`.
  const { disabled, errorType } = useValidation({
    ...form,
    ...exchange,
    sellQuantity: exchange.uiSellQuantity,
  });
  const topUp = useTradeTopUp(amount, purchase, paymentMethod?.data.symbol, paymentMethod?.type);
  const orderbook = useCheckOrderbook(purchaseToken, paymentMethod);
  const means = useTradeReading();
  const hasEnoughBalance = useHasEnoughBalance();
  const isForSale = useFiatSupportedCryptos().includes(purchase ?? '');
  const [areBalancesLoading] = useBalanceState();

  // The order book joins only this merged reading. `insufficientBalance` and `areMeansKnown` look
  // at `means` alone, so a book that isn't read yet doesn't hold them back.
  const reading = allOf(means, orderbook.reading);
  const isBusy =
    isLoading ||
    topUp.loading ||
    areBalancesLoading ||
    !reading.isKnown ||
    orderbook.loading ||
    phase === 'proposing';
  return {
    ...exchange,
    errorType,
    reading,
    isBusy,
    canGoOn: !disabled && !isBusy,
    openTopUp: topUp.open,
    bookError: orderbook.loading ? undefined : orderbook.error,
    /** Neither the user's tokens nor a currency can pay. */
    insufficientBalance: means.isKnown && !hasEnoughBalance && purchase !== undefined && !isForSale,
    hasEnoughBalance,
    /** It is known what the user can afford. */
    areMeansKnown: means.isKnown && !isLoading,
  };
}

/*
 * Chooses a token and a currency, reads the on-ramp's limits for the two, and prepares a top-up
 * with an amount that meets the minimum. A positive amount is taken as the remainder of a
 * purchase; otherwise the offer and its texts switch to Roziv.
 */
import { useIntl } from 'react-intl';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { PaymentMethodType } from '../../trade/records';
import { useAvailableTradeCurrencies } from './useAvailableTradeCurrencies';
import { useMoonpayLimits } from './useMoonpayLimits';
import { DEFAULT_FIAT, useTradeTopUp } from './useTradeTopUp';

const messages = {
  titleExceeds: {
    id: 'Portfolio.hooks.Trade.useTradeFiatUpsell.titleExceeds',
    defaultMessage: 'Purchase the remainder',
  },
  generalDescriptionExceeds: {
    id: 'Portfolio.hooks.Trade.useTradeFiatUpsell.generalDescriptionExceeds',
    defaultMessage: 'Use a provider to purchase the remaining { amount, number, ::.###### } { symbol }',
  },
  title: {
    id: 'Portfolio.hooks.Trade.useTradeFiatUpsell.title',
    defaultMessage: 'Want to buy some $ROZIV?',
  },
  generalDescription: {
    id: 'Portfolio.hooks.Trade.useTradeFiatUpsell.generalDescription',
    defaultMessage: 'Use a provider to purchase more $ROZIV',
  },
};

/** Offers with a currency what the balance did not cover, or else some Roziv. */
export function useTradeFiatUpsell(amount: number, currency: string) {
  const { formatMessage } = useIntl();
  const { fiat } = useAvailableTradeCurrencies();
  const code = fiat[0]?.symbol ?? DEFAULT_FIAT;
  const isRemainder = amount > 0;
  // Here currency is the symbol of a token; the fiat currency is in code.
  const symbol = isRemainder ? currency : TokenSymbol.ROZIV;
  const { moonpayLimits } = useMoonpayLimits(symbol, code, PaymentMethodType.FIAT);
  // A remainder of 5 with a minimum of 20 asks for 20, though the description still says 5. Until
  // the limits are known, the amount goes through as it is.
  const wanted = String(Math.max(amount, moonpayLimits?.min ?? 0));
  const { open, loading } = useTradeTopUp(wanted, symbol, code, PaymentMethodType.FIAT);
  return {
    // Does nothing as long as the top-up provides no open function.
    open: (source: string) => open?.({ source, symbol }),
    loading,
    title: formatMessage(isRemainder ? messages.titleExceeds : messages.title),
    description: formatMessage(
      isRemainder ? messages.generalDescriptionExceeds : messages.generalDescription,
      { amount, symbol },
    ),
  };
}

/*
 * Prices the wanted amount with the order books of both sides and compares its cost with the
 * balance of the payment. If the cost is higher, it works out what the balance does buy, what
 * remains, and the texts of the notice. In other cases the full amount comes back with empty
 * texts. Both results carry the same reading, by which a caller can tell a covered purchase from a
 * balance that is not known yet.
 */
import { useIntl, type MessageDescriptor } from 'react-intl';
import { I18nManager } from 'react-native';
import { useBalancesReading } from 'src/shared/chain/balances/balanceReadings';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { TextStyles } from 'src/shared/design';
import { useTokenPrecision } from 'src/shared/ui/AnimatedAmount/tokenPrecision';
import { BN, type Tokens } from 'src/utils/decimal';
import type { PaymentMethod, TradeToken } from '../../trade/records';
import { useBalance } from './useBalance';
import { useOrderbookSnapshots } from './useOrderbookSnapshots';
import { useGetCryptoExchangeData } from './useQuotes';
import { useFiatSupportedCryptos } from './useTradeCurrencies';

const messages = {
  insufficientTitle: {
    id: 'Portfolio.hooks.Trade.useInsufficientBalance.insufficientTitle',
    defaultMessage: 'Insufficient balance',
  },
  insufficientBalanceCash: {
    id: 'Portfolio.hooks.Trade.useInsufficientBalance.insufficientBalanceCash',
    defaultMessage: ', and purchase the remainder with cash',
  },
  insufficientDescription: {
    id: 'Portfolio.hooks.Trade.useInsufficientBalance.insufficientDescription',
    defaultMessage: 'Use your available <Bold>{payment}</Bold> to buy <Bold>{purchase}</Bold>{ tail }',
  },
  insufficientPurchasePart: {
    id: 'Portfolio.hooks.Trade.useInsufficientBalance.insufficientPurchasePart',
    defaultMessage: '{amount, number, ::.######} {symbol}',
  },
} satisfies Record<string, MessageDescriptor>;

/**
 * Only Roziv is written with a dollar sign, which goes behind the symbol in right-to-left layouts.
 */
const getTicker = (symbol: string) => {
  if (symbol !== TokenSymbol.ROZIV) return symbol;
  return I18nManager.isRTL ? `${symbol}$` : `$${symbol}`;
};

/** How much of a purchase the balance covers, with the notice that says so. It counts once the balance is known. */
export function useInsufficientBalance(
  amount: Tokens,
  paymentMethod: PaymentMethod | undefined,
  purchaseToken: TradeToken,
) {
  const intl = useIntl();
  const { snapshots } = useOrderbookSnapshots(purchaseToken, paymentMethod);
  const { getCryptoExchangeData, getPurchaseQuantityByBalance } = useGetCryptoExchangeData();
  const balance = useBalance(paymentMethod);
  // An empty string marks a balance that has not been read; a balance of zero is already a known
  // one.
  const reading = useBalancesReading(balance !== '');
  const precision = useTokenPrecision(purchaseToken.symbol);
  const hasRemainingUpsell = useFiatSupportedCryptos().includes(purchaseToken.symbol);

  // The answer wherever no shortage can be shown, which includes trades that cannot be priced yet.
  // An empty title therefore means that there is no notice.
  const covered = {
    reading,
    eligibleToBuyAmount: amount,
    fiatRemaining: 0,
    hasRemainingUpsell: false,
    title: '',
    description: '',
  };
  const { purchaseToken: purchaseBook, paymentMethod: paymentBook } = snapshots;
  // A fiat payment ends here too, because no order books are read for it.
  if (!paymentMethod || !purchaseBook || !paymentBook) return covered;
  const { symbol: purchase } = purchaseToken;
  const { symbol: payment } = paymentMethod.data;
  const quote = getCryptoExchangeData(
    amount,
    purchase,
    purchaseBook,
    payment,
    paymentMethod.type,
    paymentBook,
  );
  // The cost has to exceed the balance: one that equals it is covered, and so is a trade without a
  // quote.
  if (!quote?.uiSellQuantity.gt(balance)) return covered;

  const eligible = getPurchaseQuantityByBalance(balance, payment, paymentBook, purchase, purchaseBook);
  // Rounding down keeps the notice from promising more than the balance buys. With a precision of
  // 2, an eligible 1.239 becomes 1.23, and of a wanted 2 the remainder is 0.77.
  const eligibleToBuyAmount = eligible.toFixed(precision, BN.ROUND_DOWN);
  return {
    reading,
    eligibleToBuyAmount,
    fiatRemaining: new BN(amount).minus(eligibleToBuyAmount).decimalPlaces(precision).toNumber(),
    hasRemainingUpsell,
    title: intl.formatMessage(messages.insufficientTitle),
    description: intl.formatMessage(messages.insufficientDescription, {
      payment,
      purchase: intl.formatMessage(messages.insufficientPurchasePart, {
        amount: Number(eligibleToBuyAmount),
        symbol: getTicker(purchase),
      }),
      tail: hasRemainingUpsell ? intl.formatMessage(messages.insufficientBalanceCash) : '',
      // Both bold parts end up in one list of React children, so each needs a key.
      Bold: (text) => <TextStyles.CalloutM key={String(text)}>{text}</TextStyles.CalloutM>,
    }),
  };
}

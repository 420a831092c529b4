import { useAppSelector } from 'src/shared/store/hooks';
import { BN, type Tokens } from 'src/utils/decimal';
import { getMoonpayRates } from '../../store/trade/tradeSelectors';
import { DEFAULT_CRYPTO_EXCHANGE_DATA, getReceived } from '../../trade/quote';
import { PaymentMethodType, type PaymentMethod, type TradeToken } from '../../trade/records';
import { useOrderbookSnapshots } from './useOrderbookSnapshots';
import { useGetCryptoExchangeData } from './useQuotes';

type Arguments = [amount: Tokens, purchaseToken?: TradeToken, paymentMethod?: PaymentMethod];

/** What an amount costs in another token, from the order books. Zeros as long as there is no quote. */
export function useCryptoExchangeData(...[amount, purchaseToken, paymentMethod]: Arguments) {
  const { snapshots, refresh } = useOrderbookSnapshots(purchaseToken, paymentMethod);
  const { getCryptoExchangeData, getExchangeRate } = useGetCryptoExchangeData();
  const pair =
    purchaseToken && paymentMethod && snapshots.purchaseToken && snapshots.paymentMethod
      ? ([
          purchaseToken.symbol,
          snapshots.purchaseToken,
          paymentMethod.data.symbol,
          paymentMethod.type,
          snapshots.paymentMethod,
        ] as const)
      : undefined;
  const quote = (pair && getCryptoExchangeData(amount, ...pair)) ?? DEFAULT_CRYPTO_EXCHANGE_DATA;
  return {
    refresh,
    purchasePrice: quote.purchasePrice.toNumber(),
    purchasePriceMin: quote.purchasePriceMin.toNumber(),
    purchaseQuantity: quote.purchaseQuantity.toNumber(),
    received: getReceived(quote).toNumber(),
    uiPurchaseQuantity: quote.uiPurchaseQuantity.toString(),
    sellPrice: quote.sellPrice.toNumber(),
    sellPriceMax: quote.sellPriceMax.toNumber(),
    sellQuantity: quote.sellQuantity.toNumber(),
    uiSellQuantity: quote.uiSellQuantity.toNumber(),
    exchangeRate: pair ? getExchangeRate(amount, ...pair).toNumber() : 0,
    liquidity: quote.liquidity.toNumber(),
    fee: quote.fee.toNumber(),
  };
}

const NO_DATA = { liquidity: 0, purchasePrice: 0, exchangeRate: 0, uiSellQuantity: 0 };

/** What an amount costs at the on-ramp. */
function useFiatExchangeData(...[amount, purchaseToken, paymentMethod]: Arguments) {
  const rates = useAppSelector(getMoonpayRates).data;
  if (!purchaseToken || paymentMethod?.type !== PaymentMethodType.FIAT) return NO_DATA;
  const rate = rates[purchaseToken.symbol.toLowerCase()]?.[paymentMethod.data.symbol.toLowerCase()] ?? 0;
  const show = (value: BN) => (value.gt(0) ? value.decimalPlaces(2).toNumber() : 0);
  return {
    ...NO_DATA,
    exchangeRate: show(new BN(rate)),
    uiSellQuantity: show(new BN(rate).times(amount || 0)),
  };
}

/** What an amount costs, whatever it is paid with. */
export function useExchangeData(...order: Arguments) {
  const fiat = useFiatExchangeData(...order);
  const { exchangeRate, uiSellQuantity, purchasePrice, liquidity } = useCryptoExchangeData(...order);
  return order[2]?.type === PaymentMethodType.FIAT
    ? fiat
    : { exchangeRate, uiSellQuantity, purchasePrice, liquidity };
}

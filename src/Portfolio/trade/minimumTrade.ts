import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { BN } from 'src/utils/decimal';
import { getOrderlyFriendlyTokenSymbol } from './markets';
import { adjustValueByFee, getTokenFromUsdc } from './orderbook';
import { createQuotes, getAppFee, getOffset, type CryptoExchangeData, type QuoteSettings } from './quote';
import { PaymentMethodType, type LimitsBySymbol, type OrderbookSnapshot } from './records';

/** The least worth of an order on a market that names none, in USDC.e. */
const DEFAULT_MINIMUM = 1;

/** The smallest order that any market takes, in USDC.e. Infinite without markets. */
export const getLowestMinimum = (limits: LimitsBySymbol): number =>
  Math.min(...Object.values(limits).map((market) => market?.min_notional ?? DEFAULT_MINIMUM));

/** The smallest trades that the app offers: the markets' minimum times `multiplier`, and the app's fee. */
export function createMinimumTrades(settings: QuoteSettings, multiplier: number) {
  const { limits, orderlyFee, offsets, fees } = settings;
  const { getCryptoExchangeData } = createQuotes(settings);

  /** The smallest trade that is paid with this token, in USDC.e. */
  function getTokenMinimumTradeAmountUsdc(symbol: string): number | undefined {
    if (!limits) return undefined;
    const own = limits[getOrderlyFriendlyTokenSymbol(symbol)]?.min_notional;
    const base = new BN(own ?? (getLowestMinimum(limits) || DEFAULT_MINIMUM)).times(multiplier);
    return base.plus(base.div(100).times(getAppFee(fees, symbol))).toNumber();
  }

  /** The smallest purchase of a pair. A single snapshot serves both sides. */
  function getSyncMinimumTradeData(
    purchase: string,
    payment: string,
    [purchaseBook, paymentBook = purchaseBook]: (OrderbookSnapshot | undefined)[],
  ): CryptoExchangeData | undefined {
    const isBuyingUsdc = purchase === TokenSymbol.USDC;
    const market = limits?.[getOrderlyFriendlyTokenSymbol(isBuyingUsdc ? payment : purchase)];
    if (!market || !purchaseBook) return undefined;

    const value = new BN(market.min_notional ?? DEFAULT_MINIMUM).times(multiplier);
    const oneUsdc = adjustValueByFee(1, orderlyFee.buy);
    const { maximumPrice } = getTokenFromUsdc(
      oneUsdc,
      purchaseBook.asks,
      market,
      getOffset(offsets, purchase),
    );
    const amount = isBuyingUsdc ? value : value.div(maximumPrice);
    if (!amount.isFinite()) return undefined;
    return getCryptoExchangeData(
      amount,
      purchase,
      purchaseBook,
      payment,
      PaymentMethodType.CRYPTO,
      paymentBook,
    );
  }

  return { getTokenMinimumTradeAmountUsdc, getSyncMinimumTradeData };
}

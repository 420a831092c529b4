import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { BN, type DecimalValue } from 'src/utils/decimal';
import { getOrderlyFriendlyTokenSymbol } from './markets';
import {
  adjustQuotesByOffset,
  adjustValueByFee,
  getFallbackOrder,
  getOrderbookLiquidity,
  getQuantityByTotalPrice,
  getTokenFromUsdc,
  getUsdcFromToken,
  toGrid,
  type LegQuote,
} from './orderbook';
import { PaymentMethodType, type LimitsBySymbol, type OrderbookSnapshot, type SymbolLimits } from './records';

/** Figures by token symbol. DEFAULT holds for all others. */
export type BySymbol = Record<string, number | undefined>;

/** The exchange's fees, in percent. */
export interface OrderlyFee {
  buy: DecimalValue;
  sell: DecimalValue;
}

export interface QuoteSettings {
  /** Absent until they have been read. */
  limits?: LimitsBySymbol;
  orderlyFee: OrderlyFee;
  /** How many of the best levels a limit price may skip. */
  offsets: BySymbol;
  /** The app's fees, in percent of what is paid. */
  fees: BySymbol;
}

const DEFAULT_FEE = 1.5;

/** What a trade buys and costs. Quantities of the token that is paid are `sell…`, of the one that is bought `purchase…`. */
export interface CryptoExchangeData {
  /** What the user wants to buy. */
  uiPurchaseQuantity: BN;
  purchaseQuantity: BN;
  purchasePrice: BN;
  purchasePriceMin: BN;
  sellQuantity: BN;
  sellPrice: BN;
  sellPriceMax: BN;
  fallbackQuantity: BN;
  fallbackPrice: BN;
  fee: BN;
  /** What the user pays, the app's fee included. */
  uiSellQuantity: BN;
  /** The largest amount that can be bought. */
  liquidity: BN;
}

/** A market that takes any quantity. */
const STEPLESS: SymbolLimits = { symbol: '', min: 0, base_tick: 1e-12 };

const zero = new BN(0);
export const DEFAULT_CRYPTO_EXCHANGE_DATA: CryptoExchangeData = {
  uiPurchaseQuantity: zero,
  purchaseQuantity: zero,
  purchasePrice: zero,
  purchasePriceMin: zero,
  sellQuantity: zero,
  sellPrice: zero,
  sellPriceMax: zero,
  fallbackQuantity: zero,
  fallbackPrice: zero,
  fee: zero,
  uiSellQuantity: zero,
  liquidity: zero,
};

/** What an order brings: no more than the books offer. */
export const getReceived = ({
  purchaseQuantity,
  liquidity,
}: Pick<CryptoExchangeData, 'purchaseQuantity' | 'liquidity'>) => BN.min(purchaseQuantity, liquidity);

/** What is traded for what, and their order books. */
type Pair = [
  purchase: string,
  purchaseBook: OrderbookSnapshot | undefined,
  payment: string,
  paymentType: PaymentMethodType | undefined,
  paymentBook: OrderbookSnapshot | undefined,
];

const isUsdc = (symbol: string) => symbol === TokenSymbol.USDC;

const isUsable = ({ quantity, totalPrice }: LegQuote) => quantity.gt(0) && totalPrice.gt(0);

export const getOffset = (offsets: BySymbol, symbol: string) => offsets[symbol] || offsets.DEFAULT || 0;

/** An entry of 0 is no fee. */
export const getAppFee = (fees: BySymbol, symbol: string) => fees[symbol] ?? fees.DEFAULT ?? DEFAULT_FEE;

/** Reads an amount as it is typed. */
const read = (amount: DecimalValue) => new BN(amount === '' ? 0 : amount);

/**
 * Prices trades from order books. Each token has a market against USDC.e, so that where one side of a trade is USDC.e,
 * both snapshots are that of the other side's market.
 */
export function createQuotes({ limits, orderlyFee, offsets, fees }: QuoteSettings) {
  const offsetOf = (symbol: string) => getOffset(offsets, symbol);

  function getLimits(purchase: string, payment: string) {
    const find = (symbol: string, other: string) =>
      limits?.[getOrderlyFriendlyTokenSymbol(isUsdc(symbol) ? other : symbol)];
    const [buying, paying] = [find(purchase, payment), find(payment, purchase)];
    return buying && paying && { buying, paying };
  }

  /** Fills in the fields that depend on the orders; without orders there is no quote. */
  function quoteOrders(
    wanted: BN,
    purchase: string,
    purchaseBook: OrderbookSnapshot,
    payment: string,
    paymentBook: OrderbookSnapshot,
    grid = getLimits(purchase, payment),
  ): Partial<CryptoExchangeData> | undefined {
    if (!grid) return undefined;

    if (isUsdc(purchase)) {
      const due = adjustValueByFee(wanted, orderlyFee.sell);
      const sale = getTokenFromUsdc(due, paymentBook.bids, grid.paying, offsetOf(purchase));
      if (!isUsable(sale)) return undefined;
      return {
        sellQuantity: sale.quantity,
        sellPrice: sale.maximumPrice,
        sellPriceMax: sale.maximumPriceWithoutOffset,
        purchaseQuantity: sale.totalPrice,
      };
    }

    const due = adjustValueByFee(wanted, orderlyFee.buy);
    const purchaseOrder = getUsdcFromToken(due, purchaseBook.asks, grid.buying, offsetOf(purchase));
    if (!isUsable(purchaseOrder)) return undefined;
    const bought = {
      purchaseQuantity: purchaseOrder.quantity,
      purchasePrice: purchaseOrder.maximumPrice,
      purchasePriceMin: purchaseOrder.maximumPriceWithoutOffset,
    };
    if (isUsdc(payment)) {
      return { ...bought, sellQuantity: purchaseOrder.quantity.times(purchaseOrder.maximumPrice) };
    }

    const offset = offsetOf(payment);
    const proceeds = adjustValueByFee(purchaseOrder.totalPrice, orderlyFee.sell);
    const sale = getTokenFromUsdc(proceeds, paymentBook.bids, grid.paying, offset);
    const returned = adjustValueByFee(sale.totalPrice, orderlyFee.sell, true);
    const fallback = getFallbackOrder(returned, paymentBook.asks, grid.paying, offset);
    if (!isUsable(sale) || !isUsable(fallback)) return undefined;
    return {
      ...bought,
      sellQuantity: sale.quantity,
      sellPrice: sale.maximumPrice,
      sellPriceMax: sale.maximumPriceWithoutOffset,
      fallbackQuantity: fallback.quantity,
      fallbackPrice: fallback.maximumPrice,
    };
  }

  function getLiquidity(
    purchase: string,
    purchaseBook: OrderbookSnapshot,
    payment: string,
    paymentBook: OrderbookSnapshot,
  ): BN {
    const depthOf = (levels: OrderbookSnapshot['asks'], symbol: string) =>
      getOrderbookLiquidity(adjustQuotesByOffset(levels, offsetOf(symbol)));
    if (isUsdc(purchase)) return depthOf(paymentBook.bids, payment);

    const depths = [depthOf(purchaseBook.asks, purchase)];
    if (!isUsdc(payment)) {
      depths.push(depthOf(paymentBook.bids, payment), getOrderbookLiquidity(paymentBook.asks));
    }
    return getQuantityByTotalPrice(BN.min(...depths), purchaseBook.asks).quantity;
  }

  /** Nothing where the books or the markets' limits allow no such trade. */
  function getCryptoExchangeData(
    amount: DecimalValue,
    ...[purchase, purchaseBook, payment, paymentType, paymentBook]: Pair
  ): CryptoExchangeData | undefined {
    if (paymentType === PaymentMethodType.FIAT || !purchaseBook || !paymentBook) return undefined;
    const uiPurchaseQuantity = read(amount);
    const orders = quoteOrders(uiPurchaseQuantity, purchase, purchaseBook, payment, paymentBook);
    if (!orders) return undefined;
    const { sellQuantity = zero } = orders;
    const fee = sellQuantity.div(100).times(getAppFee(fees, payment));
    return {
      ...DEFAULT_CRYPTO_EXCHANGE_DATA,
      ...orders,
      uiPurchaseQuantity,
      fee,
      uiSellQuantity: sellQuantity.plus(fee),
      liquidity: getLiquidity(purchase, purchaseBook, payment, paymentBook),
    };
  }

  /** What a single token costs. Rounded to an order that the markets take, that could be twice as much. */
  function getUnitPrice(...[purchase, purchaseBook, payment, , paymentBook]: Pair): BN {
    if (!purchaseBook || !paymentBook) return zero;
    const grid = { buying: STEPLESS, paying: STEPLESS };
    const orders = quoteOrders(new BN(1), purchase, purchaseBook, payment, paymentBook, grid);
    return orders?.sellQuantity ?? zero;
  }

  /** How much is paid for one token, without the app's fee. Beyond what the books offer, the price of a single one. */
  function getExchangeRate(amount: DecimalValue, ...pair: Pair): BN {
    const wanted = read(amount);
    const quote = getCryptoExchangeData(wanted.gt(0) ? wanted : 1, ...pair);
    if (!quote) return zero;
    const isOffered = wanted.gt(0) && quote.liquidity.gte(wanted);
    return isOffered ? quote.sellQuantity.div(wanted) : getUnitPrice(...pair);
  }

  /** How much a balance buys when all fees are paid from it. */
  function getPurchaseQuantityByBalance(
    balance: DecimalValue,
    payment: string,
    paymentBook: OrderbookSnapshot,
    purchase: string,
    purchaseBook: OrderbookSnapshot,
  ): BN {
    const grid = getLimits(purchase, payment);
    if (!grid) return zero;
    const net = read(balance).div(new BN(getAppFee(fees, payment)).div(100).plus(1));

    if (isUsdc(payment)) {
      const affordable = getTokenFromUsdc(net, paymentBook.asks, grid.buying, offsetOf(purchase), true);
      if (!isUsable(affordable)) return zero;
      // The whole order is paid at its highest price.
      const { totalPrice, maximumPrice } = affordable;
      return adjustValueByFee(toGrid(totalPrice.div(maximumPrice), grid.buying, true), orderlyFee.buy, true);
    }
    const sale = getUsdcFromToken(net, paymentBook.bids, grid.paying, offsetOf(payment), true);
    const proceeds = adjustValueByFee(sale.totalPrice, orderlyFee.sell, true);
    if (isUsdc(purchase)) return proceeds;
    const order = getTokenFromUsdc(proceeds, purchaseBook.asks, grid.buying, offsetOf(purchase), true);
    return adjustValueByFee(order.quantity, orderlyFee.buy, true);
  }

  return { getCryptoExchangeData, getExchangeRate, getPurchaseQuantityByBalance, getFallbackOrder };
}

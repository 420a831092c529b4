/*
 * Checks the prices, limits and liquidity that are worked out from two small order books, for
 * ROZIV and NEAR, each against USDC.e. Most tests share one `quotes` object, which keeps no state
 * between calls. The expected figures depend on the offset of 3, the exchange's fee of 0.1 percent
 * and the app's 1.5 percent, so changing a level, a step or a fee moves them.
 */
import { createMinimumTrades } from './minimumTrade';
import { adjustQuotesByOffset, getOrderbookLiquidity, toGrid } from './orderbook';
import { createQuotes, type QuoteSettings } from './quote';
import type { OrderbookLevel } from './records';
import { BN } from 'src/utils/decimal';

type Side = [price: number, quantity: number][];
const side = (levels: Side): OrderbookLevel[] => levels.map(([price, quantity]) => ({ price, quantity }));
const book = (asks: Side, bids: Side = []) => ({ asks: side(asks), bids: side(bids) });

const market = (symbol: string, step: number, min_notional?: number) => ({
  [`SPOT_${symbol}_USDC.e`]: { symbol, min: step, base_tick: step, min_notional },
});
const settings: QuoteSettings = {
  limits: { ...market('ROZIV', 1, 5), ...market('NEAR', 0.1, 1) },
  orderlyFee: { buy: 0.1, sell: 0.1 },
  offsets: { DEFAULT: 3 },
  fees: { DEFAULT: 1.5 },
};
/**
 * An offset of 3 leaves the last two asks. The 200 at 0.049 are soon used up, so larger orders
 * reach 0.0492. The only bid cannot be skipped.
 */
const roziv = book(
  [
    [0.048, 5000],
    [0.0482, 5000],
    [0.0485, 5000],
    [0.049, 200],
    [0.0492, 200_000],
  ],
  [[0.0478, 10_000]],
);
const near = book(
  [
    [2.6, 50],
    [2.61, 50],
    [2.62, 50],
    [2.64, 2000],
  ],
  [
    [2.59, 50],
    [2.58, 50],
    [2.57, 50],
    [2.55, 2000],
  ],
);
const quotes = createQuotes(settings);
/**
 * Turns each BN into a number so that plain figures can be matched, and passes a missing quote
 * through.
 */
const toNumbers = (quote: object | undefined) =>
  quote && Object.fromEntries(Object.entries(quote).map(([name, value]) => [name, Number(value)]));

it('quotes a purchase that is paid with USDC.e, and what a smaller balance buys', () => {
  const quote = (amount: BN | number) =>
    toNumbers(quotes.getCryptoExchangeData(amount, 'ROZIV', roziv, 'USDC.e', 'crypto', roziv));
  // 1000 / 0.999 is 1001.001, which the step of 1 raises to 1002. All of it is charged at the
  // limit price: 1002 × 0.0492 = 49.2984, and 1.5 percent more gives 50.037876.
  expect(quote(1000)).toMatchObject({
    purchaseQuantity: 1002,
    purchasePrice: 0.0492,
    purchasePriceMin: 0.048,
    uiSellQuantity: 50.037876,
  });

  const affordable = quotes.getPurchaseQuantityByBalance('20', 'USDC.e', roziv, 'ROZIV', roziv);
  // 20 / 1.015 leaves 19.704, which pays for 401 along the levels, worth 19.6892. At the limit of
  // 0.0492 that covers only 400, and the exchange's fee leaves 399.6.
  expect(affordable.toString()).toBe('399.6');
  expect(quote(affordable)).toMatchObject({ purchaseQuantity: 400, uiSellQuantity: 19.9752 });
});

it('quotes one token for another, with the order that undoes the sale', () => {
  const quote = quotes.getCryptoExchangeData('1000', 'ROZIV', roziv, 'NEAR', 'crypto', near);
  // The 1002 ROZIV cost 49.2584, or 49.3077 before the sale's fee. At 2.55 that takes 19.34 NEAR,
  // raised to 19.4. The sale brings 49.42 after its fee, which buys back 18.72 at 2.64, lowered to
  // 18.7.
  expect(toNumbers(quote)).toMatchObject({
    sellQuantity: 19.4,
    sellPrice: 2.55,
    sellPriceMax: 2.59,
    purchaseQuantity: 1002,
    purchasePrice: 0.0492,
    fallbackQuantity: 18.7,
    fallbackPrice: 2.64,
    uiSellQuantity: 19.691,
  });
  // The sale itself needs only bids, but without asks there is no order to undo it, so the whole
  // quote is dropped.
  const withoutAsks = { ...near, asks: [] };
  expect(quotes.getCryptoExchangeData(1000, 'ROZIV', roziv, 'NEAR', 'crypto', withoutAsks)).toBeUndefined();
});

it('never lets a reduced purchase cost more than the balance', () => {
  for (let balance = 0.5; balance < 1000; balance *= 1.37) {
    const pairs = [
      ['USDC.e', roziv, 'ROZIV', roziv],
      ['NEAR', near, 'ROZIV', roziv],
      ['ROZIV', roziv, 'USDC.e', roziv],
    ] as const;
    for (const [payment, paymentBook, purchase, purchaseBook] of pairs) {
      const amount = quotes.getPurchaseQuantityByBalance(
        balance,
        payment,
        paymentBook,
        purchase,
        purchaseBook,
      );
      const quote = quotes.getCryptoExchangeData(
        amount,
        purchase,
        purchaseBook,
        payment,
        'crypto',
        paymentBook,
      );
      // Quotes round orders up, so the reduced amount must already allow for that. A balance too
      // small for an order gives an amount of 0 and no quote, which counts as costing nothing.
      expect(quote?.uiSellQuantity.toNumber() ?? 0).toBeLessThanOrEqual(balance);
    }
  }
});

it('tells the largest amount in the token that is bought, and prices no amount beyond it', () => {
  const liquidityOf = (...pair: Parameters<typeof quotes.getCryptoExchangeData>) =>
    quotes.getCryptoExchangeData(...pair)?.liquidity.toNumber();
  // What the skipped levels leave is worth 9,849.8 USDC.e, and buys along all of them.
  expect(liquidityOf(1, 'USDC.e', near, 'NEAR', 'crypto', near)).toBe(2000 * 2.55);
  expect(liquidityOf(1, 'ROZIV', roziv, 'USDC.e', 'crypto', roziv)).toBeCloseTo(200_494.715);
  const rateOf = (amount: number | string) =>
    quotes.getExchangeRate(amount, 'ROZIV', roziv, 'USDC.e', 'crypto', roziv).toNumber();
  // The 49.2984 paid for 1002 is divided by the 1000 that were asked for.
  expect(rateOf(1000)).toBe(0.0492984);
  // A single one is not priced as the two that the market would take at least.
  expect(rateOf('')).toBeCloseTo(0.0492, 3);
  // Far more than the liquidity of about 200,495, so the price of a single token is used again.
  expect(rateOf(9e9)).toBe(rateOf(''));
});

it('skips levels only near the best price, and orders only what the market takes', () => {
  const asks = side([
    [1, 10],
    [1.05, 10],
    [1.12, 10],
    [1.3, 10],
  ]);
  // The offset points at 1.3, but 30 and 12 percent from the best price are too far, so the start
  // moves back to 1.05.
  expect(adjustQuotesByOffset(asks, 3)[0]?.price).toBe(1.05);
  expect(adjustQuotesByOffset(asks.slice(0, 1), 3)).toHaveLength(1);
  // Only 1 × 10 and 1.05 × 10 lie within the band.
  expect(getOrderbookLiquidity(asks).toNumber()).toBe(20.5);

  const limits = { symbol: 'NEAR', min: 0.1, base_tick: 0.1 };
  const round = (quantity: number) =>
    [false, true].map((down) => toGrid(new BN(quantity), limits, down).toNumber());
  // Each pair holds the quantity rounded up, then down. Below the minimum, 0.04 becomes either the
  // smallest order or none, while 0 stays 0 both ways.
  expect([10.01, 10.1, 0.04, 0].map(round)).toEqual([
    [10.1, 10],
    [10.1, 10.1],
    [0.1, 0],
    [0, 0],
  ]);
  // Without `base_tick` the order comes back empty, which gives no quote.
  const gridless = createQuotes({ ...settings, limits: { 'SPOT_NEAR_USDC.e': { symbol: '', min: 1 } } });
  expect(gridless.getCryptoExchangeData(1, 'NEAR', near, 'USDC.e', 'crypto', near)).toBeUndefined();
});

it('knows the smallest trade, with a margin and the app’s fee', () => {
  const { getTokenMinimumTradeAmountUsdc, getSyncMinimumTradeData } = createMinimumTrades(settings, 1.2);
  // 5 × 1.2 × 1.015 is 6.09. REF has no entry in the limits, and its figure equals 1 × 1.2 ×
  // 1.015.
  expect(['ROZIV', 'REF'].map(getTokenMinimumTradeAmountUsdc)).toEqual([6.09, 1.218]);

  const smallest = (purchase: string, payment: string, ...books: (typeof near)[]) =>
    getSyncMinimumTradeData(purchase, payment, books)?.uiPurchaseQuantity.toNumber();
  expect(smallest('USDC.e', 'ROZIV', roziv)).toBe(6);
  // 0.049 is the first ask left after the offset, which makes about 122.45 ROZIV.
  expect(smallest('ROZIV', 'NEAR', roziv, near)).toBeCloseTo((5 / 0.049) * 1.2);
  expect(smallest('ROZIV', 'NEAR', { ...roziv, asks: [] }, near)).toBeUndefined();
});

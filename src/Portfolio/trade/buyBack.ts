/*
 * Tries again to buy back the payment token of a trade whose fallback order has failed. `buyBack`
 * asks the server for the trade's state before each attempt, and `placeBuyback` turns the sale's
 * proceeds and the current order book into a new order. An error in either is logged and costs one
 * attempt.
 */
import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { BN } from 'src/utils/decimal';
import { sleep } from 'src/utils/sleep';
import { getTrade, retryOrder } from '../store/trade/tradeRequests';
import { readBook } from './books';
import { logOf } from './logOf';
import { getOrderlyFriendlyTokenSymbol } from './markets';
import type { KnownTrade } from './openTrades';
import { getFallbackOrder } from './orderbook';
import { openRequestManager } from './openRequestManager';
import { readQuoteSettings } from './quoteSettings';
import { TradeStatus, type TradeRecord } from './tradeRecord';

/**
 * Passes 1 to 5 may place an order. The sixth only reads the state, to learn what became of the
 * fifth.
 */
const RETRIES = 5;
const RETRY_PAUSE = 2000;

/** Has the server buy the payment token with what its sale has brought. */
export async function buyBack(store: WalletStore, trade: KnownTrade): Promise<void> {
  const session = watchSession(store);
  for (let attempt = 1; ; attempt++) {
    // Stands outside the `try`, so an error thrown here ends the loop instead of being retried.
    session.ensureCurrent();
    const isOver = attempt > RETRIES;
    try {
      // The answer to the last attempt may have been lost, or refused to a copy of it.
      const { state, responses } = await store.dispatch(getTrade(trade.id)).unwrap();
      // Returning tells only that the trade has left this state, not how it ended.
      if (state !== TradeStatus.FALLBACK_ORDER_FAILED) return;
      // Without `await`, a rejection would bypass the `catch` below and end the retries.
      if (!isOver) return await placeBuyback(store, trade, responses);
    } catch (error) {
      analytics.trackEvent(tradeEvent.BUYBACK_RETRY_ERROR, logOf(error));
    }
    if (isOver) throw new Error('Out of retries');
    await sleep(RETRY_PAUSE);
  }
}

async function placeBuyback(
  store: WalletStore,
  { id, payment }: KnownTrade,
  [sale]: TradeRecord['responses'],
): Promise<void> {
  const { dispatch } = store;
  if (!sale) throw new Error('The sale is not known');
  // Selling 10 at an average of 2.5 with a fee of 0.02 leaves 24.98 to spend.
  const proceeds = new BN(sale.quantity).times(sale.average_executed_price).minus(sale.total_fee);
  const symbol = getOrderlyFriendlyTokenSymbol(payment);
  const [{ asks }, { limits }] = await Promise.all([readBook(dispatch, payment), readQuoteSettings(store)]);
  const market = limits?.[symbol];
  if (asks.length === 0 || !market) throw new Error('Failed to refresh orderbook');
  const { quantity, maximumPrice } = getFallbackOrder(proceeds, asks, market);
  const manager = await openRequestManager(store);
  const order = manager.buyback({ symbol, quantity: quantity.toNumber(), price: maximumPrice.toNumber() });
  // `unwrap` turns a rejected request into a throw, which `buyBack` needs to count it as failed.
  await dispatch(retryOrder({ id, order })).unwrap();
}

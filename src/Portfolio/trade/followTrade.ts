import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import type { WalletStore } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { watchSession } from 'src/shared/store/session/watchSession';
import { BN } from 'src/utils/decimal';
import { sleep } from 'src/utils/sleep';
import { getTrade, retryOrder } from '../store/trade/tradeRequests';
import { getBrokerId } from '../store/trade/tradeSelectors';
import { tradeActions } from '../store/trade/tradeSlice';
import { readBook } from './books';
import { noteCutOff } from './exchangeBalance';
import { logOf } from './logOf';
import { getOrderlyFriendlyTokenSymbol } from './markets';
import { forgetTrade, getOpenTrades, type OpenTrade } from './openTrades';
import { getFallbackOrder } from './orderbook';
import { getOrderlyPrivateKeys } from './orderlyKeys';
import { OrderlyRequestManager } from './orders';
import { readQuoteSettings } from './quoteSettings';
import { getCutOffCovers } from './strandedAmounts';
import { TradeStatus, type TradeRecord } from './tradeRecord';

const INTERVAL = 3000;
const RETRIES = 5;
const RETRY_PAUSE = 2000;
/** A server that doesn't tell of the payout is asked for it no longer than this. */
const PAYOUT_PATIENCE = 5 * 60_000;

/** What the user gets: the token that was to be bought, or the payment back. */
type TradeOutcome = 'completed' | 'refunded';

const outcomes: Partial<Record<TradeStatus, TradeOutcome>> = {
  completed: 'completed',
  claim_submitted: 'completed',
  claimed: 'completed',
  fallback_completed: 'refunded',
  fallback_claim_submitted: 'refunded',
  failed: 'refunded',
  failed_claim_submitted: 'refunded',
  failed_claimed: 'refunded',
};

/** The tokens have left the exchange. */
const PAID_OUT: readonly TradeStatus[] = [TradeStatus.CLAIMED, TradeStatus.FAILED_CLAIMED];

/** By the trade's id, in whose session it is followed. */
const followed = new Map<string, ReturnType<typeof watchSession>>();

/**
 * Watches a trade until its tokens are the user's, and buys the payment back where the server can't. Gives the outcome as
 * soon as it is known; fails when the payment could not be bought back, which the next start tries again.
 */
export function followTrade(store: WalletStore, trade: OpenTrade): Promise<TradeOutcome> {
  const session = watchSession(store);
  return new Promise((resolve, reject) => {
    if (followed.get(trade.id)?.isCurrent()) return;
    followed.set(trade.id, session);
    watch(store, trade, resolve)
      .catch((error: unknown) => {
        analytics.trackEvent(tradeEvent.ORDER_TRACKING_ERROR, logOf(error));
        reject(error as Error);
      })
      .finally(() => {
        if (followed.get(trade.id) === session) followed.delete(trade.id);
      });
  });
}

async function watch(
  store: WalletStore,
  trade: OpenTrade,
  onOutcome: (outcome: TradeOutcome) => void,
): Promise<void> {
  const session = watchSession(store);
  let endedAt: number | undefined;
  for (;;) {
    await sleep(INTERVAL);
    if (!session.isCurrent()) return;
    const record = await read(store, trade);
    if (!record || !session.isCurrent()) continue;
    if (record.state === TradeStatus.FALLBACK_ORDER_FAILED) {
      await buyBack(store, trade, record);
      continue;
    }
    const outcome = outcomes[record.state];
    if (!outcome) continue;
    onOutcome(outcome);
    endedAt ??= Date.now();
    if (PAID_OUT.includes(record.state) || Date.now() - endedAt > PAYOUT_PATIENCE) break;
    // The last of its states tells only that the payout is on its way.
    if (record.state === TradeStatus.FALLBACK_CLAIM_SUBMITTED) {
      await sleep(INTERVAL);
      break;
    }
  }
  forgetTrade(store, trade);
  store.dispatch(readBalancesAgain());
}

async function read({ dispatch }: WalletStore, { id }: OpenTrade): Promise<TradeRecord | undefined> {
  try {
    return await dispatch(getTrade(id)).unwrap();
  } catch (error) {
    analytics.trackEvent(tradeEvent.ORDER_TRACKING_ERROR, logOf(error));
    return undefined;
  }
}

/** Has the server buy the payment token with what its sale has brought. */
async function buyBack(store: WalletStore, trade: OpenTrade, { responses }: TradeRecord): Promise<void> {
  const session = watchSession(store);
  const [sale] = responses;
  if (!sale) throw new Error('The sale is not known');
  const proceeds = new BN(sale.quantity).times(sale.average_executed_price).minus(sale.total_fee);

  for (let attempt = 1; attempt <= RETRIES; attempt++) {
    session.ensureCurrent();
    // The answer to the last attempt may have been lost.
    if (attempt > 1 && (await read(store, trade))?.state !== TradeStatus.FALLBACK_ORDER_FAILED) return;
    try {
      await placeBuyback(store, trade, proceeds);
      return;
    } catch (error) {
      analytics.trackEvent(tradeEvent.BUYBACK_RETRY_ERROR, logOf(error));
    }
    await sleep(RETRY_PAUSE);
  }
  throw new Error('Out of retries');
}

async function placeBuyback(store: WalletStore, { id, payment }: OpenTrade, proceeds: BN): Promise<void> {
  const { dispatch, getState } = store;
  const session = watchSession(store);
  const symbol = getOrderlyFriendlyTokenSymbol(payment);
  const [{ asks }, { limits }] = await Promise.all([readBook(dispatch, payment), readQuoteSettings(store)]);
  const market = limits?.[symbol];
  if (asks.length === 0 || !market) throw new Error('Failed to refresh orderbook');
  const { quantity, maximumPrice } = getFallbackOrder(proceeds, asks, market);
  const keys = await getOrderlyPrivateKeys();
  session.ensureCurrent();
  const manager = createManager(getState());
  manager.setKeys(keys);
  const order = manager.buyback({ symbol, quantity: quantity.toNumber(), price: maximumPrice.toNumber() });
  await dispatch(retryOrder({ id, order })).unwrap();
}

export const createManager = (state: ReturnType<WalletStore['getState']>) =>
  new OrderlyRequestManager({ accountId: getAccountId(state) ?? '', brokerId: getBrokerId(state) });

/** Goes on with the trades that the end of the app has left alone, and tells how they end. */
export function resumeTrades(store: WalletStore): void {
  for (const purpose of getCutOffCovers(store.getState())) {
    noteCutOff(store, purpose);
    store.dispatch(tradeActions.setEndedTrade('failed'));
  }
  for (const trade of getOpenTrades(store.getState())) {
    void followTrade(store, trade).then(
      (outcome) => store.dispatch(tradeActions.setEndedTrade(outcome)),
      () => undefined,
    );
  }
}

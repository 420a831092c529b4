import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { changeOnce } from 'src/shared/api/changeOnce';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import type { WalletStore } from 'src/shared/store/hooks';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import type { PaymentPurpose } from 'src/shared/payments/paymentNotesSlice';
import { watchSession } from 'src/shared/store/session/watchSession';
import { sleep } from 'src/utils/sleep';
import type { TradeHistoryItem } from '../store/feed/types';
import { getTrade } from '../store/trade/tradeRequests';
import { isUntaken, type TradeEnd, type TradeOutcome } from '../store/trade/tradeRunState';
import { tradeActions } from '../store/trade/tradeSlice';
import { buyBack } from './buyBack';
import { getCutOffTokens, getDoubtfulTokens, noteTold, spendCover } from './cover';
import { findArrival } from './coverOrder';
import { readSentTrade } from './history';
import { logOf } from './logOf';
import {
  forgetTrade,
  getOpenTrades,
  getPurpose,
  noteStuck,
  noteTrade,
  type OpenTrade,
  type SentTrade,
} from './openTrades';
import { TradeStatus, type TradeRecord } from './tradeRecord';

const INTERVAL = 3000;
/** A server that doesn't tell of the payout is asked for it no longer than this. */
const PAYOUT_PATIENCE = 5 * 60_000;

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

/** What the history calls them: without the server's id there is no more to know. */
const historyStates: Record<TradeHistoryItem['resource']['status'], TradeStatus> = {
  pending: TradeStatus.INITIAL_ORDER_SUBMITTED,
  completed: TradeStatus.CLAIMED,
  failed: TradeStatus.FAILED,
  refund: TradeStatus.FAILED_CLAIMED,
};

class UntakenError extends Error {
  constructor() {
    super('The server has not taken the trade');
  }
}

interface Pursuit {
  session: ReturnType<typeof watchSession>;
  taken: Promise<void>;
  outcome: Promise<TradeOutcome>;
}

/** The trades that are being watched, by their purpose. */
const followed = new Map<PaymentPurpose, Pursuit>();

const isFollowed = (trade: OpenTrade) => followed.get(getPurpose(trade))?.session.isCurrent() === true;

/**
 * Watches a trade until its tokens are the user's, and buys the payment back where the server can't. Gives the outcome as
 * soon as it is known; fails when the server has never taken the trade, or when the payment could not be bought back, which
 * the next start tries again.
 */
export function followTrade(
  store: WalletStore,
  trade: OpenTrade,
  onTaken: () => void = () => undefined,
): Promise<TradeOutcome> {
  const purpose = getPurpose(trade);
  if (isFollowed(trade)) return followed.get(purpose)!.outcome;
  const session = watchSession(store);
  const taken = 'id' in trade ? Promise.resolve() : ensureTaken(store, trade);
  const outcome = new Promise<TradeOutcome>((resolve, reject) => {
    const pursue = async () => {
      await taken;
      onTaken();
      await watch(store, trade, resolve);
    };
    pursue()
      .catch((error: unknown) => {
        analytics.trackEvent(tradeEvent.ORDER_TRACKING_ERROR, logOf(error));
        reject(error as Error);
      })
      .finally(() => {
        if (followed.get(purpose)?.session === session) followed.delete(purpose);
      });
  });
  followed.set(purpose, { session, taken, outcome });
  return outcome;
}

/** Until it is known whether the server has taken the trades that were sent, nobody knows what their money is for. */
export const untilTaken = () => Promise.allSettled([...followed.values()].map(({ taken }) => taken));

const loseAnswer = () => Promise.reject<never>(new Error('Network request failed'));

/** Fails if the history stays without a trade that was sent. As long as it can't be read, nobody knows. */
async function ensureTaken(store: WalletStore, trade: SentTrade): Promise<void> {
  const session = watchSession(store);
  const { amount: cover } = new PaymentNote(store, getPurpose(trade)).record ?? {};
  try {
    await changeOnce(session, loseAnswer, () => readSentTrade(store, trade), Infinity);
  } catch {
    session.ensureCurrent();
    forgetTrade(store, trade);
    throw new UntakenError();
  }
  session.ensureCurrent();
  noteTrade(store, trade);
  if (cover) spendCover(store, trade.payment, cover);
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
    if (record.state === TradeStatus.FALLBACK_ORDER_FAILED && 'id' in trade) {
      await buyBack(store, trade);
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

async function read(store: WalletStore, trade: OpenTrade): Promise<Pick<TradeRecord, 'state'> | undefined> {
  try {
    if ('id' in trade) return await store.dispatch(getTrade(trade.id)).unwrap();
    const status = await readSentTrade(store, trade);
    return status && { state: historyStates[status] };
  } catch (error) {
    analytics.trackEvent(tradeEvent.ORDER_TRACKING_ERROR, logOf(error));
    return undefined;
  }
}

/** Goes on with the trades that the end of the app has left alone, and tells how they end. */
export function resumeTrades(store: WalletStore): void {
  const { dispatch, getState } = store;
  const tell = (end: TradeEnd, { payment }: Pick<OpenTrade, 'payment'>) =>
    dispatch(tradeActions.setEndedTrade({ end, payment }));

  const session = watchSession(store);
  const { run } = getState().trade;
  // A trade that moves its payment looks for it by itself.
  const doubtful = run && isUntaken(run) ? [] : getDoubtfulTokens(getState());
  for (const payment of new Set([...getCutOffTokens(getState()), ...doubtful])) {
    void findArrival(store, payment).then((isFound) => {
      if (!session.isCurrent() || !(isFound || getCutOffTokens(getState()).includes(payment))) return;
      noteTold(store, payment);
      tell('failed', { payment });
    });
  }
  for (const trade of getOpenTrades(getState()).filter((one) => !isFollowed(one))) {
    followTrade(store, trade).then(
      (outcome) => tell(outcome, trade),
      (error: unknown) => {
        if (error instanceof UntakenError) tell('failed', trade);
        else if (noteStuck(store, trade)) tell('stuck', trade);
      },
    );
  }
}

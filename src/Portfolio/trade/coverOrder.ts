import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import type { TransactionRequest } from 'src/shared/chain/ChainAccount';
import { getTokenMetadataBySymbol } from 'src/shared/chain/tokens/tokensSelectors';
import { fetchTokens } from 'src/shared/chain/tokens/tokensSlice';
import { isGivenUp } from 'src/shared/payments/doubt';
import { findPaymentEnd, finishPayment } from 'src/shared/payments/findTracedEnd';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { BN, type DecimalValue, type Tokens } from 'src/utils/decimal';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import {
  detailsOf,
  getCutOffTokens,
  getDoubtfulTokens,
  getExchangePurpose,
  getLatePurpose,
  noteCover,
  readCover,
  recount,
  type Cover,
} from './cover';
import { getDecimals, readHeld, topUp, watchBalanceUntilMatch } from './exchangeBalance';
import { getIsTrading } from './openTrades';

/**
 * Brings what an order spends onto the exchange, and waits until it shows there. What earlier trades have left is used
 * first, and what is still on its way is not moved a second time. Gives what the order spends.
 */
export async function coverOrder(store: WalletStore, symbol: string, amount: DecimalValue): Promise<Tokens> {
  const session = watchSession(store);
  const payment = new PaymentNote(store, getExchangePurpose(symbol));
  try {
    // A fraction of a unit less would not cover the order.
    const cost = new BN(amount).decimalPlaces(getDecimals(store.getState(), symbol), BN.ROUND_CEIL);
    const hasFailed = await settleEarlier(store, symbol, cost);
    session.ensureCurrent();
    const found = await countCover(store, symbol, hasFailed);
    noteCover(store, symbol, found);
    if (payment.record) payment.add({ isTold: false });
    const missing = cost.minus(found.lying);
    if (missing.gt(0)) await pay(store, symbol, { ...found, sent: missing });
    // Without a payment, all of it is awaited.
    if (!(await watchBalanceUntilMatch(store, symbol, cost, missing.gt(0) ? missing : cost))) {
      throw new Error('Insufficient exchange balance');
    }
    // It shows there, though a node may not tell so: a look after a restart would take it for what a failed trade has left.
    if (payment.record?.state === 'unknown') noteArrival(store, payment);
    return cost.toString();
  } catch (error) {
    if (session.isCurrent() && payment.record?.state === 'unknown') await findArrival(store, symbol);
    throw error;
  }
}

/** A payment whose answer was lost is on the exchange, and no longer in the balance. */
function noteArrival(store: WalletStore, payment: PaymentNote): void {
  payment.end('done');
  store.dispatch(readBalancesAgain());
}

/** How far an earlier payment may exceed what an order costs, and still be used for it. */
const SURPLUS = 1.01;
/** A transaction that the chain doesn't know by then has most likely never left the phone. */
const PATIENCE = 10 * 60_000;

/**
 * Finds out what became of the last payment, and fails as long as it may be on its way. What never reached the chain goes out
 * again as it was signed, if the order needs it. Tells whether it has surely failed.
 */
async function settleEarlier(store: WalletStore, symbol: string, cost: BN): Promise<boolean> {
  const payment = new PaymentNote(store, getExchangePurpose(symbol));
  const { record } = payment;
  if (record?.state !== 'unknown') return false;
  const { lying, sent } = readCover(store.getState().paymentNotes.notes, symbol);
  const isNeeded = cost.times(SURPLUS).gte(lying.plus(sent));
  const end = await (isNeeded ? finishPayment : findPaymentEnd)(store, record);
  if (end === 'done') noteArrival(store, payment);
  const { begunAt = 0 } = detailsOf(record);
  if (end === 'unknown' && Date.now() - begunAt < PATIENCE) throw new UnknownOutcomeError();
  return end === 'failed';
}

/**
 * Asks the exchange which payments have arrived. One that `hasFailed` is looked for, too: a full device may have kept only that
 * it was not yet signed.
 */
async function countCover(store: WalletStore, symbol: string, hasFailed: boolean): Promise<Cover> {
  const session = watchSession(store);
  const cover = readCover(store.getState().paymentNotes.notes, symbol);
  // What else the exchange holds may belong to a trade that runs. Then nobody can tell what has not arrived, either.
  const isTrading = getIsTrading(store.getState());
  const most = isTrading ? cover.lying : cover.lying.plus(cover.sent).plus(cover.late);
  const held = most.isZero() ? most : await readHeld(store, symbol);
  session.ensureCurrent();
  return recount(cover, BN.min(most, held), hasFailed && !isTrading);
}

/** The payment is noted before it is signed, and the way it was signed before it is sent. */
async function pay(store: WalletStore, symbol: string, cover: Cover): Promise<void> {
  // Made before the payment is noted: if that fails, it brings back what was known until here.
  const payment = new PaymentNote(store, getExchangePurpose(symbol));
  noteCover(store, symbol, cover);
  let isSigned = false;
  const onSigned: TransactionRequest['onSigned'] = (hash, bytes) => {
    isSigned = true;
    payment.add({ trace: { hash, bytes } });
  };
  try {
    await store.dispatch(topUp({ symbol, amount: cover.sent.toString(), onSigned })).unwrap();
    payment.end('done');
  } catch (error) {
    // It may arrive yet, and the exchange tells. Unsigned, only a step before it has failed. The note's trace doesn't tell
    // that: a log-out removes it.
    if (isUnknownOutcome(error) && isSigned) return;
    payment.end('failed');
    throw error;
  }
}

/**
 * Looks whether a payment that was lost has reached the exchange, and tells whether the user has to hear of it. As long as it
 * may be on its way its note stays as it is: with the signed bytes the next trade sends it again, which can't pay twice.
 */
export async function findArrival(store: WalletStore, symbol: string): Promise<boolean> {
  const { dispatch, getState } = store;
  if (!getDoubtfulTokens(getState()).includes(symbol)) return false;
  const payment = new PaymentNote(store, getExchangePurpose(symbol));
  const { record } = payment;
  // Meanwhile a trade may have begun, or another look have been faster.
  const isOvertaken = () => payment.record !== record;

  // The chain knows what became of the last payment.
  const end = record?.state === 'unknown' ? await findPaymentEnd(store, record) : undefined;
  if (isOvertaken() || (end === 'unknown' && record?.trace)) return false;
  if (end === 'done') {
    noteArrival(store, payment);
    return true;
  }

  // Its nodes forget a transaction after days, and a log-out its hash. The exchange knows what it holds.
  if (getIsTrading(getState())) return false;
  if (!getTokenMetadataBySymbol(symbol)(getState())) await dispatch(fetchTokens());
  const found = await countCover(store, symbol, end === 'failed').catch(() => undefined);
  if (!found || isOvertaken() || getIsTrading(getState())) return false;
  const { lying } = readCover(getState().paymentNotes.notes, symbol);
  const isFound = found.lying.gt(lying);
  // A note that is written now no longer counts as cut off.
  const isCutOff = getCutOffTokens(getState()).includes(symbol);
  // After a log-out only time tells that the last payment can't arrive any more.
  if (isFound || end === 'failed' || (end === 'unknown' && isGivenUp(payment, 'unheard')))
    noteCover(store, symbol, { ...found, lying: BN.max(found.lying, lying) });
  const late = new PaymentNote(store, getLatePurpose(symbol));
  if (!isFound && late.record && isGivenUp(late, 'unheard')) late.settle();
  return isFound || isCutOff;
}

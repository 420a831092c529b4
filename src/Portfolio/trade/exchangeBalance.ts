import type { RootState } from 'src/App/store/rootReducer';
import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { FRESH } from 'src/shared/api/fresh';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import type { TransactionRequest } from 'src/shared/chain/ChainAccount';
import { createChainThunk } from 'src/shared/chain/chainThunk';
import { ContractTransferFunction, sendToken } from 'src/shared/chain/sendToken';
import {
  getContractAddressBySymbol,
  getTokenMetadataBySymbol,
} from 'src/shared/chain/tokens/tokensSelectors';
import { fetchTokens, TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import {
  getPaymentRecord,
  type PaymentPurpose,
  type PaymentState,
} from 'src/shared/payments/paymentNotesSlice';
import { findPaymentEnd, finishPayment } from 'src/shared/payments/findTracedEnd';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { getHumanAmount, getTokenAmount } from 'src/utils/amounts';
import {
  BN,
  toWireAmount,
  type DecimalValue,
  type Tokens,
  type Units,
  type UnitsBN,
} from 'src/utils/decimal';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { sleep } from 'src/utils/sleep';
import { orderlyPrivate } from '../store/trade/marketApi';
import { coverStorage, getUserInfo, openContract } from '../store/trade/orderlyAccount';
import { getBrokerId, getContractAddress } from '../store/trade/tradeSelectors';
import { feature_orderly_balance_polling } from './flags';
import { logOf } from './logOf';
import { getIsTrading } from './openTrades';
import {
  detailsOf,
  getCertainAmount,
  getDoubtfulCovers,
  getExchangePurpose,
  getLatePurpose,
  type CoverDetails,
} from './strandedAmounts';

/** A first trade in a token can bring entries for three: what is paid, what is bought, and USDC.e between them. */
const TOKENS_OF_A_TRADE = 3;

const getDecimals = (state: RootState, symbol: string): number => {
  const decimals = getTokenMetadataBySymbol(symbol)(state)?.decimals;
  if (decimals === undefined) throw new Error(`Token ${symbol} not found`);
  return decimals;
};

/** What the asset manager holds of a token for the user. */
const getTokenBalance = createChainThunk(
  'chain/orderly/getTokenBalance',
  async (_, symbol: string, { state, dispatch }): Promise<Units> => {
    const { token_balances } = await dispatch(getUserInfo()).unwrap();
    return token_balances?.[getContractAddressBySymbol(symbol)(state) ?? '']?.balance ?? '0';
  },
);

interface TopUp extends Pick<TransactionRequest, 'onSigned'> {
  symbol: string;
  amount: Units;
}

/** Moves a token of the user onto the exchange. */
export const topUp = createChainThunk(
  'chain/orderly/topUp',
  async (account, { symbol, amount, onSigned }: TopUp, { state, dispatch }): Promise<void> => {
    try {
      const contract = openContract(account, state);
      const broker_id = getBrokerId(state);
      const cost = new BN(await contract.storage_cost_of_token_balance()).times(TOKENS_OF_A_TRADE);
      await dispatch(coverStorage(cost.toString())).unwrap();
      if (symbol === TokenSymbol.NEAR) {
        await contract.user_deposit_native_token({ amount, broker_id }, amount, onSigned);
        dispatch(readBalancesAgain());
        return;
      }
      const contractId = getContractAddressBySymbol(symbol)(state);
      // A transfer without a contract would send Roziv.
      if (!contractId) throw new Error(`Token ${symbol} not found`);
      const transfer = sendToken({
        contractId,
        isWalletRegistered: true,
        amount: { total: amount, clear: amount, fee: '0' },
        transaction: { receiverId: getContractAddress(state)!, broker_id },
        sendMethodName: ContractTransferFunction.TRADE,
        onSigned,
      });
      await dispatch(transfer).unwrap();
      dispatch(readBalancesAgain());
    } catch (error) {
      analytics.trackEvent(tradeEvent.ORDERLY_CONTRACT_TOP_UP_ERROR, logOf(error));
      throw error;
    }
  },
);

/**
 * Waits until both the contract and the exchange show an amount. Tells whether they did. The exchange has to show what was
 * `moved` last: it may hold as much for a trade that runs.
 */
async function watchBalanceUntilMatch(
  { dispatch, getState }: WalletStore,
  amount: DecimalValue,
  symbol: string,
  moved: UnitsBN,
  checks = feature_orderly_balance_polling.select(getState()).maxRetries,
): Promise<boolean> {
  const session = watchSession({ getState });
  const { baseDelay } = feature_orderly_balance_polling.select(getState());
  const { getClientHolding } = orderlyPrivate.endpoints;

  async function check(): Promise<boolean> {
    const decimals = getDecimals(getState(), symbol);
    const [holdings, balance] = await Promise.all([
      dispatch(getClientHolding.initiate(undefined, FRESH)).unwrap(),
      dispatch(getTokenBalance(symbol)).unwrap(),
    ]);
    const units = getTokenAmount(amount, decimals);
    const shown = getTokenAmount(holdings[symbol]?.holding ?? 0, decimals);
    const isAlone = !getIsTrading(getState());
    return units.lte(shown) && units.lte(balance) && (isAlone || moved.gt(new BN(balance).minus(shown)));
  }

  for (let turn = 1; turn <= checks; turn++) {
    session.ensureCurrent();
    try {
      if (await check()) return true;
    } catch (error) {
      if (turn === checks) throw error;
    }
    if (turn < checks) await sleep(baseDelay * 2 ** turn);
  }
  return false;
}

/** A transaction that the chain doesn't know by then has most likely never left the phone. */
const PATIENCE = 10 * 60_000;

/** The user hears that a trade came to nothing. If the app ended before its payment was signed, that has not moved. */
export function noteTold(store: WalletStore, symbol: string): void {
  const note = new PaymentNote(store, getExchangePurpose(symbol));
  const { lying } = detailsOf(note.record);
  const isUnsigned = note.record?.state === 'unknown' && !note.record.trace && lying !== undefined;
  if (isUnsigned && !(Number(lying) > 0)) note.settle();
  else note.add({ isTold: true, ...(isUnsigned && { state: 'paid', amount: lying }) });
}

function noteAmount(store: WalletStore, purpose: PaymentPurpose, amount: BN, state: PaymentState): void {
  const note = new PaymentNote(store, purpose);
  if (amount.gt(0)) note.add({ state, amount: amount.toString(), trace: undefined, details: undefined });
  else note.settle();
}

/** The server has taken an order that spends this much. */
export function spendCover(store: WalletStore, symbol: string, amount: Tokens): void {
  const purpose = getExchangePurpose(symbol);
  const { amount: noted = 0 } = getPaymentRecord(purpose)(store.getState()) ?? {};
  noteAmount(store, purpose, new BN(noted).minus(amount), 'paid');
}

/**
 * Brings what an order spends onto the exchange, and waits until it shows there. What earlier trades have left is used
 * first: an amount that was moved is known before it is sent, and until `spendCover` takes it off. Gives what the
 * order spends.
 */
export async function coverOrder(store: WalletStore, symbol: string, amount: DecimalValue): Promise<Tokens> {
  const own = new PaymentNote(store, getExchangePurpose(symbol));
  const session = watchSession(store);
  try {
    return await cover(store, symbol, amount);
  } catch (error) {
    if (session.isCurrent() && own.record?.state === 'unknown') await findArrival(store, symbol);
    throw error;
  }
}

/** A payment whose answer was lost is on the exchange, and no longer in the balance. */
function noteArrival(store: WalletStore, payment: PaymentNote): void {
  payment.end('done');
  store.dispatch(readBalancesAgain());
}

/** The trade now tells how it stands. If the app or the session ends earlier, the next start does. */
export function leaveToTrade(store: WalletStore, symbol: string): void {
  const note = new PaymentNote(store, getExchangePurpose(symbol));
  if (note.record) note.add({ isTold: true });
}

/** How far an earlier payment may exceed what an order costs, and still be used for it. */
const SURPLUS = 1.01;

/**
 * What is still on its way to the exchange must not be moved a second time. What never reached the chain goes out again as it
 * was signed, if an order of this many whole tokens needs it.
 */
async function settleEarlier(store: WalletStore, payment: PaymentNote, cost: string): Promise<void> {
  const { record } = payment;
  if (record?.state !== 'unknown' || !record.trace) return;
  const isNeeded = new BN(cost).times(SURPLUS).gte(record.amount ?? Infinity);
  const end = await (isNeeded ? finishPayment : findPaymentEnd)(store, record);
  if (end === 'done') noteArrival(store, payment);
  const { begunAt = 0 } = detailsOf(record);
  if (end === 'unknown' && Date.now() - begunAt < PATIENCE) throw new UnknownOutcomeError();
}

/** What earlier trades have paid to the exchange. */
interface Cover {
  /** What lies there for trades to come. */
  lying: BN;
  /** What was sent and is not there. It may arrive yet. */
  late: BN;
}

async function readCover(store: WalletStore, symbol: string): Promise<Cover> {
  const { dispatch, getState } = store;
  const session = watchSession(store);
  const record = getPaymentRecord(getExchangePurpose(symbol))(getState());
  const { amount: noted = 0 } = record ?? {};
  const { amount: late = 0 } = getPaymentRecord(getLatePurpose(symbol))(getState()) ?? {};
  const certain = getCertainAmount(record);
  const doubtful = new BN(noted).minus(certain).plus(late);
  // What the contract holds may belong to a trade that runs.
  const awaited = getIsTrading(getState()) ? new BN(0) : doubtful;
  const expected = awaited.plus(certain);
  if (expected.isZero()) return { lying: expected, late: doubtful };

  const decimals = getDecimals(getState(), symbol);
  const held = getHumanAmount(await dispatch(getTokenBalance(symbol)).unwrap(), decimals);
  session.ensureCurrent();
  const lying = BN.min(expected, held);
  const missing = BN.min(expected.minus(lying), awaited);
  return { lying, late: doubtful.minus(awaited).plus(missing) };
}

function noteCover(store: WalletStore, symbol: string, { lying, late }: Cover): void {
  noteAmount(store, getExchangePurpose(symbol), lying, 'paid');
  noteAmount(store, getLatePurpose(symbol), late, 'unknown');
}

/**
 * Looks whether a payment that was lost has reached the exchange, and tells whether more lies there than was known. Until it
 * does its note stays as it is: with the signed bytes the next trade sends it again, which can't pay twice.
 */
export async function findArrival(store: WalletStore, symbol: string): Promise<boolean> {
  const { dispatch, getState } = store;
  const note = new PaymentNote(store, getExchangePurpose(symbol));
  const { record } = note;
  if (!getDoubtfulCovers(getState()).includes(symbol)) return false;
  // Meanwhile a trade may have begun, or another look have been faster.
  const isOvertaken = () => note.record !== record;

  if (record?.state === 'unknown') {
    const end = await findPaymentEnd(store, record);
    if (isOvertaken() || (end === 'unknown' && record.trace)) return false;
    if (end === 'done') {
      noteArrival(store, note);
      return true;
    }
  }
  // The chain's nodes forget a transaction after days, and a log-out its hash. The contract knows what it holds.
  if (!getTokenMetadataBySymbol(symbol)(getState())) await dispatch(fetchTokens());
  const found = await readCover(store, symbol).catch(() => undefined);
  if (isOvertaken() || getIsTrading(getState()) || !found?.lying.gt(getCertainAmount(record))) return false;
  noteCover(store, symbol, found);
  return true;
}

async function cover(store: WalletStore, symbol: string, amount: DecimalValue): Promise<Tokens> {
  const { getState } = store;
  const session = watchSession(store);
  const decimals = getDecimals(getState(), symbol);
  // A fraction of a unit less would not cover the order.
  const needed = getTokenAmount(amount, decimals).integerValue(BN.ROUND_CEIL);
  const cost = getHumanAmount(needed, decimals).toString();

  const payment = new PaymentNote(store, getExchangePurpose(symbol));
  await settleEarlier(store, payment, cost);
  session.ensureCurrent();
  const found = await readCover(store, symbol);
  noteCover(store, symbol, found);
  const missing = needed.minus(getTokenAmount(found.lying, decimals));
  if (payment.record) payment.add({ isTold: false });
  if (missing.gt(0)) {
    const lying = found.lying.toString();
    await move(store, symbol, { needed: cost, lying, missing: toWireAmount(missing) });
  }
  if (!(await watchBalanceUntilMatch(store, cost, symbol, missing.gt(0) ? missing : needed))) {
    throw new Error('Insufficient exchange balance');
  }
  // It shows there, though a node may not tell so: a look after a restart would take it for what a failed trade has left.
  if (payment.record?.state === 'unknown') noteArrival(store, payment);
  return cost;
}

interface Move {
  /** What is to lie on the exchange. */
  needed: Tokens;
  /** What lies there before. */
  lying: Tokens;
  missing: Units;
}

async function move(store: WalletStore, symbol: string, { needed, lying, missing }: Move): Promise<void> {
  const payment = new PaymentNote(store, getExchangePurpose(symbol));
  const details: CoverDetails = { lying, begunAt: Date.now() };
  payment.add({ state: 'unknown', amount: needed, trace: undefined, details });
  let isSigned = false;
  const onSigned: TopUp['onSigned'] = (hash, bytes) => {
    isSigned = true;
    payment.add({ trace: { hash, bytes } });
  };
  try {
    await store.dispatch(topUp({ symbol, amount: missing, onSigned })).unwrap();
    payment.end('done');
  } catch (error) {
    // It may arrive yet, and the exchange tells. Unsigned, only a step before it has failed. The note's trace doesn't tell
    // that: a log-out removes it.
    if (isUnknownOutcome(error) && isSigned) return;
    payment.end('failed');
    throw error;
  }
}

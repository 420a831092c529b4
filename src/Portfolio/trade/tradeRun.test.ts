import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { balancesOf } from '../../../sandbox/chain/balances';
import { transfersTo } from '../../../sandbox/chain/transfers';
import { demoWallet } from '../../../sandbox/createWorld';
import { assetManager } from '../../../sandbox/features/trade/assetManager';
import type { TradeHistoryItem } from '../store/feed/types';
import type { TradeOrder } from './tradeRun';

let mockHaste = 1;
jest.mock('src/utils/sleep', () => ({
  sleep: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / mockHaste)),
}));

let wallet: Awaited<ReturnType<typeof startWallet>>;
let trading: typeof import('./tradeRun');
let openTrades: typeof import('./openTrades');

const run = () => wallet.store.getState().trade.run;
const me = () => balancesOf(wallet.sandbox.world, demoWallet.accountId);
const deposits = (symbol: string) =>
  transfersTo(wallet.sandbox.world, assetManager.accountId)
    .filter((transfer) => transfer.symbol === symbol && transfer.senderId === demoWallet.accountId)
    .map(({ amount }) => amount);
const getOpenTrades = () => openTrades.getOpenTrades(wallet.store.getState());
const setExchange = (settings: object) => wallet.control('PATCH exchange', settings);
const refuseBatch = (plan = {}) =>
  wallet.control('POST answers', {
    match: 'POST /wallet/api/v1/portfolio/trades.json',
    status: 422,
    body: { errors: [{ code: 'refused', status: 422 }] },
    ...plan,
  });

async function until(check: () => unknown): Promise<void> {
  const end = Date.now() + 60_000;
  while (!(await check())) {
    if (Date.now() > end) throw new Error(`Still ${JSON.stringify(run())}`);
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
}

const level = (price: number, quantity: number) => ({ price, quantity });
const books = {
  ROZIV: { asks: [level(0.0485, 50_000)], bids: [level(0.048, 50_000)] },
  NEAR: { asks: [level(2.6, 5000)], bids: [level(2.5, 5000)] },
};

const purchase: TradeOrder = {
  amount: 200,
  purchase: 'ROZIV',
  payment: 'USDC.e',
  paymentType: 'crypto',
  previousSellPrice: 0,
  previousPurchasePrice: 0.0485,
  previousPaid: 9.895,
  previousReceived: 201,
};
const exchange: TradeOrder = {
  ...purchase,
  amount: 100,
  payment: 'NEAR',
  previousSellPrice: 2.5,
  previousPaid: 2.03,
  previousReceived: 101,
};

async function history(): Promise<TradeHistoryItem['resource']> {
  const { getTradeHistory } = await import('../store/feed/feedRequests');
  return (await wallet.store.dispatch(getTradeHistory({})).unwrap()).data[0]!.resource;
}

/** The same order at the figures of now. */
async function show(order: TradeOrder): Promise<TradeOrder> {
  const [{ readBooks }, { readQuoteSettings }, { createQuotes, getReceived }] = await Promise.all([
    import('./books'),
    import('./quoteSettings'),
    import('./quote'),
  ]);
  const { amount, purchase, payment } = order;
  const { purchaseToken, paymentMethod } = await readBooks(wallet.store.dispatch, purchase, payment);
  const quotes = createQuotes(await readQuoteSettings(wallet.store));
  const pair = [purchase, purchaseToken, payment, 'crypto', paymentMethod] as const;
  const quote = quotes.getCryptoExchangeData(amount, ...pair)!;
  return {
    ...order,
    previousSellPrice: quote.sellPrice,
    previousPurchasePrice: quote.purchasePrice,
    previousPaid: quote.uiSellQuantity,
    previousReceived: getReceived(quote),
  };
}

async function trade(order: TradeOrder): Promise<string | undefined> {
  trading.startTrade(wallet.store, order);
  await until(() => !['idle', 'processing'].includes(run()!.state));
  return run()!.state;
}

async function register(): Promise<void> {
  const { findRegistrationSteps } = await import('./registration');
  const { fetchTokens } = await import('src/shared/chain/tokens/tokensSlice');
  await wallet.store.dispatch(fetchTokens());
  for (const { operation } of await findRegistrationSteps(wallet.store)) await operation();
}

beforeEach(async () => {
  wallet = await startWallet();
  trading = await import('./tradeRun');
  openTrades = await import('./openTrades');
  for (const [symbol, book] of Object.entries(books)) await wallet.control(`PUT books/${symbol}`, book);
  await setExchange({ holdingsDelayMs: 0, stepMs: 50 });
  await register();
});
afterEach(() => {
  mockHaste = 1;
  return wallet.sandbox.close();
});

it('buys with USDC.e, once for two swipes', async () => {
  const before = me();
  trading.startTrade(wallet.store, purchase);
  expect(await trade(purchase)).toBe('completed');
  expect(run()).toMatchObject({ outcome: 'completed', isTaken: true });
  await until(() => getOpenTrades().length === 0);

  // 201 tokens at the limit price, and the app's fee out of nothing: the order has left nothing over.
  expect(deposits('USDC.e')).toEqual([9_748_500n]);
  expect(Number(me().ROZIV) - Number(before.ROZIV)).toBeCloseTo(200.799);
  expect(await history()).toMatchObject({ status: 'completed', purchase_currency: 'ROZIV' });
});

it('moves nothing when a price has changed by more than one percent, or can’t be read', async () => {
  expect(await trade({ ...purchase, previousPurchasePrice: 0.048 })).toBe('slippage_exceeded');
  const { isExceedingSlippage } = trading;
  expect([isExceedingSlippage(0, 0), isExceedingSlippage(0, 1), isExceedingSlippage(1, 1.01)]).toEqual([
    false,
    true,
    false,
  ]);
  await wallet.control('PUT books/ROZIV', { asks: [], bids: [] });
  expect(await trade(purchase)).toBe('error');
  expect(deposits('USDC.e')).toEqual([]);
});

it('moves nothing when less of a book is left than the user has seen, though its prices are the same', async () => {
  const deep = [level(2.5, 0.1), level(2.49, 0.1), level(2.48, 0.1), level(2.47, 1.5), level(2.3, 5000)];
  const setBids = (bids: object[]) => wallet.control('PUT books/NEAR', { ...books.NEAR, bids });
  await setBids(deep);
  const order = await show(exchange);
  // The same sale takes more from the next level.
  await setBids(deep.filter(({ quantity }) => quantity !== 1.5));
  expect(await trade(order)).toBe('slippage_exceeded');
  // What is left can't pay for the purchase.
  await setBids([...deep.slice(0, 4), level(2.3, 0.1)]);
  expect(await trade(order)).toBe('slippage_exceeded');
  expect(deposits('NEAR')).toEqual([]);
  await setBids(deep);
  expect(await trade(order)).toBe('completed');
});

it.each([0, 2500])(
  'pays once when the server refuses the first batch, with nodes %i ms behind',
  async (lag) => {
    await refuseBatch();
    await wallet.control('PATCH near', { behind: [lag] });
    expect(await trade(purchase)).toBe('error');
    expect(await trade(purchase)).toBe('completed');
    expect(deposits('USDC.e')).toHaveLength(1);
  },
);

it('tells a trade as it is whose refusal was that of a repeated request', async () => {
  const { getLyingAmounts } = await import('./cover');
  await refuseBatch({ carriedOut: true });
  expect(await trade(purchase)).toBe('completed');
  expect(run()).toMatchObject({ outcome: 'completed' });
  expect(getLyingAmounts(wallet.store.getState())).toEqual({});
  expect(deposits('USDC.e')).toHaveLength(1);
});

it('waits for its own money while the exchange still holds that of an earlier trade', async () => {
  await setExchange({ holdingsDelayMs: 3000, stepMs: 20_000 });
  trading.startTrade(wallet.store, purchase);
  await until(() => run()!.isTaken);
  const first = run()!.id;
  trading.startTrade(wallet.store, purchase);
  expect(run()!.id).not.toBe(first);
  await until(() => run()!.isTaken);
  expect(deposits('USDC.e')).toHaveLength(2);
});

it('counts money once that was moved for nothing', async () => {
  const { useBalance } = await import('../hooks/Trade/useBalance');
  const { updateBalances, balanceActions } = await import('src/shared/chain/balances/balancesSlice');
  const { getTokenMetadataList } = await import('src/shared/chain/tokens/tokensSelectors');
  await wallet.store.dispatch(updateBalances());
  wallet.store.dispatch(balanceActions.setBalancesLoaded());
  const data = { ...getTokenMetadataList(wallet.store.getState())['USDC.e']!, balance: 0 };
  const { result, act, waitFor } = mountHook(wallet.store, () =>
    Number(useBalance({ type: 'crypto', data })),
  );
  await waitFor(() => expect(result.current).toBeGreaterThan(0));
  const before = result.current;
  await refuseBatch();
  await act(async () => expect(await trade(purchase)).toBe('error'));
  expect(deposits('USDC.e')).toHaveLength(1);
  await waitFor(() => expect(result.current).toBeCloseTo(before));
});

it('gives the payment back when the purchase fails, through one new order where the first one didn’t fill', async () => {
  await setExchange({ failing: ['purchase', 'fallback'] });
  // The server takes the new order, and its answer is lost.
  await wallet.control('POST answers', { match: '/retry', status: 502, carriedOut: true });
  const before = Number(me().NEAR);
  trading.startTrade(wallet.store, exchange);
  await until(() => run()!.isTaken);
  await new Promise((resolve) => setTimeout(resolve, 500));
  await setExchange({ failing: ['purchase'] });

  await until(() => run()!.state === 'completed');
  expect(run()).toMatchObject({ outcome: 'refunded' });
  await until(() => getOpenTrades().length === 0);
  expect(before - Number(me().NEAR)).toBeLessThan(0.25);
  expect(await history()).toMatchObject({ status: 'refund', refund_currency: 'NEAR' });
  expect(await wallet.control('GET requests?match=/retry')).toHaveLength(1);
});

it('goes on after a log-out, and counts for the same user what lies on the exchange', async () => {
  const { clearState } = await import('src/shared/store/clearState');
  const { getLyingAmounts } = await import('./cover');
  await refuseBatch();
  expect(await trade(purchase)).toBe('error');
  await setExchange({ failing: ['purchase', 'fallback'] });
  trading.startTrade(wallet.store, exchange);
  await until(() => run()!.isTaken);

  await clearState(wallet.store.dispatch);
  expect(getLyingAmounts(wallet.store.getState())).toEqual({});
  await wallet.signIn(demoWallet.phrase);
  expect(getLyingAmounts(wallet.store.getState())).toEqual({ 'USDC.e': '9.7485' });
  await register();
  await setExchange({ failing: [] });
  expect(getOpenTrades()).toMatchObject([{ payment: 'NEAR' }]);
  (await import('./followTrade')).resumeTrades(wallet.store);
  await until(() => getOpenTrades().length === 0);
  expect(await history()).toMatchObject({ status: 'refund', refund_currency: 'NEAR' });
});

it('tells once of a trade that was cut off while its payment was on the way', async () => {
  const { clearState } = await import('src/shared/store/clearState');
  const { resumeTrades } = await import('./followTrade');
  const { getLyingAmounts } = await import('./cover');
  const { tradeActions } = await import('../store/trade/tradeSlice');
  const getTold = () => wallet.store.getState().trade.endedTrade;
  await setExchange({ holdingsDelayMs: 60_000 });
  trading.startTrade(wallet.store, purchase);
  await until(() => deposits('USDC.e').length === 1);

  await clearState(wallet.store.dispatch);
  await wallet.signIn(demoWallet.phrase);
  resumeTrades(wallet.store);
  await until(getTold);
  expect(getTold()).toEqual({ end: 'failed', payment: 'USDC.e' });
  expect(getLyingAmounts(wallet.store.getState())).toEqual({ 'USDC.e': '9.7485' });
  wallet.store.dispatch(tradeActions.setEndedTrade());
  resumeTrades(wallet.store);
  await new Promise((resolve) => setTimeout(resolve, 1000));
  expect(getTold()).toBeUndefined();
});

it('tells of a trade that was cut off between its payment and its orders', async () => {
  const { clearState } = await import('src/shared/store/clearState');
  const { resumeTrades } = await import('./followTrade');
  const match = 'portfolio/trade/history';
  await wallet.control('POST answers', { match, delayMs: 1 });
  await wallet.control('POST answers', { match, delayMs: 5000 });
  trading.startTrade(wallet.store, purchase);
  await until(async () => (await wallet.control<unknown[]>(`GET requests?match=${match}`)).length > 1);
  expect(deposits('USDC.e')).toHaveLength(1);

  await clearState(wallet.store.dispatch);
  await wallet.signIn(demoWallet.phrase);
  resumeTrades(wallet.store);
  await until(() => wallet.store.getState().trade.endedTrade);
  expect(wallet.store.getState().trade.endedTrade).toEqual({ end: 'failed', payment: 'USDC.e' });
});

it('counts nothing as lying on the exchange that was never signed before the app ended', async () => {
  const { paymentNotesActions } = await import('src/shared/payments/paymentNotesSlice');
  const { getDoubtfulTokens, getExchangePurpose, getLyingAmounts } = await import('./cover');
  const { resumeTrades } = await import('./followTrade');
  const { tradeActions } = await import('../store/trade/tradeSlice');
  const begunAt = Date.now();
  const resume = async (payment: string, record: object) => {
    const notes = { [getExchangePurpose(payment)]: { state: 'unknown', amount: '9', ...record } as const };
    wallet.store.dispatch(paymentNotesActions.takenOver({ notes, left: {} }));
    resumeTrades(wallet.store);
    await until(() => wallet.store.getState().trade.endedTrade);
    const state = wallet.store.getState();
    expect(state.trade.endedTrade).toEqual({ end: 'failed', payment });
    wallet.store.dispatch(tradeActions.setEndedTrade());
    return [getLyingAmounts(state)[payment], getDoubtfulTokens(state).includes(payment)];
  };
  expect(await resume('NEAR', { details: { lying: '4', begunAt } })).toEqual(['4', false]);
  expect(await resume('ROZIV', { details: { lying: '0', begunAt } })).toEqual([undefined, false]);
  // It was signed, or after a log-out nobody knows.
  const trace = { hash: 'F'.repeat(43) };
  expect(await resume('USDC.e', { details: { lying: '4', begunAt }, trace })).toEqual(['4', true]);
  expect(await resume('wNEAR', {})).toEqual([undefined, true]);
});

it('expects no payment for longer than it can arrive', async () => {
  const { PaymentNote } = await import('src/shared/payments/PaymentNote');
  const { getExchangePurpose, getLatePurpose } = await import('./cover');
  const { findArrival } = await import('./coverOrder');
  const last = new PaymentNote(wallet.store, getExchangePurpose('USDC.e'));
  const late = new PaymentNote(wallet.store, getLatePurpose('USDC.e'));
  const longAgo = Date.now() - 2 * 24 * 3600_000;
  const tradeAfter = async (record: object) => {
    last.add({ state: 'unknown', amount: '3', ...record });
    expect(await trade(purchase)).toBe('completed');
    await until(() => getOpenTrades().length === 0);
  };
  await tradeAfter({ details: { lying: '0', begunAt: Date.now() } });
  expect(late.record).toBeUndefined();

  // Nobody knows of this one, and an older one was about to be given up.
  late.add({ state: 'unknown', amount: '5', doubtedSince: longAgo });
  await tradeAfter({
    details: { lying: '0', begunAt: Date.now() - 3600_000 },
    trace: { hash: 'F'.repeat(43) },
  });
  expect(await findArrival(wallet.store, 'USDC.e')).toBe(false);
  expect(late.record?.amount).toBe('8');
  late.add({ doubtedSince: longAgo });
  expect(await findArrival(wallet.store, 'USDC.e')).toBe(false);
  expect(late.record).toBeUndefined();

  // After a log-out nobody knows whether the last one was signed.
  last.add({ state: 'unknown', amount: '3' });
  for (const note of [last, late]) {
    expect(await findArrival(wallet.store, 'USDC.e')).toBe(false);
    expect(note.record?.amount).toBe('3');
    note.add({ doubtedSince: longAgo });
  }
  expect(await findArrival(wallet.store, 'USDC.e')).toBe(false);
  expect([last.record, late.record]).toEqual([undefined, undefined]);
});

it('follows a trade whose answer was lost by the history, to an end that it doesn’t guess', async () => {
  const { getLyingAmounts } = await import('./cover');
  const loseAnswer = () => refuseBatch({ status: 502, body: undefined, carriedOut: true });
  await loseAnswer();
  expect(await trade(purchase)).toBe('completed');
  expect(run()).toMatchObject({ outcome: 'completed' });
  expect(deposits('USDC.e')).toHaveLength(1);
  expect(getLyingAmounts(wallet.store.getState())).toEqual({});

  await loseAnswer();
  await setExchange({ failing: ['purchase'] });
  expect(await trade(exchange)).toBe('completed');
  expect(run()).toMatchObject({ outcome: 'refunded' });
  await until(() => getOpenTrades().length === 0);
});

it('finds the trade again whose orders were on their way when the session ended', async () => {
  const { clearState } = await import('src/shared/store/clearState');
  const { resumeTrades } = await import('./followTrade');
  const { getLyingAmounts } = await import('./cover');
  await refuseBatch({ status: undefined, body: undefined, delayMs: 3000, carriedOut: true });
  trading.startTrade(wallet.store, purchase);
  await until(
    async () => (await wallet.control<unknown[]>('GET requests?match=portfolio/trades.json')).length > 0,
  );

  await clearState(wallet.store.dispatch);
  await wallet.signIn(demoWallet.phrase);
  await register();
  resumeTrades(wallet.store);
  await until(() => wallet.store.getState().trade.endedTrade);
  expect(wallet.store.getState().trade.endedTrade).toEqual({ end: 'completed', payment: 'USDC.e' });
  expect(getLyingAmounts(wallet.store.getState())).toEqual({});
  expect(deposits('USDC.e')).toHaveLength(1);
});

it('moves nothing while an earlier payment to the exchange may still arrive', async () => {
  const { PaymentNote } = await import('src/shared/payments/PaymentNote');
  const { getExchangePurpose } = await import('./cover');
  const note = (begunAt: number) =>
    new PaymentNote(wallet.store, getExchangePurpose('USDC.e')).add({
      state: 'unknown',
      amount: '9.7485',
      trace: { hash: 'F'.repeat(43) },
      details: { lying: '0', begunAt },
    });
  note(Date.now());
  expect(await trade(purchase)).toBe('error');
  expect(deposits('USDC.e')).toEqual([]);
  note(Date.now() - 3600_000);
  expect(await trade(purchase)).toBe('completed');
});

it('moves what never reached the chain when the user tries the same trade again', async () => {
  expect(await trade(purchase)).toBe('completed');
  mockHaste = 100;
  await wallet.control('POST answers', { match: 'send_tx', drop: true, times: 999 });
  trading.startTrade(wallet.store, purchase);
  await until(() => run()!.state === 'error');
  expect(deposits('USDC.e')).toHaveLength(1);
  await wallet.control('DELETE answers');
  expect(await trade(purchase)).toBe('completed');
  expect(deposits('USDC.e')).toHaveLength(2);
});

it('counts a payment whose answer was lost once it is on the exchange, says so, and uses it', async () => {
  const { getAccount } = await import('src/shared/chain/account');
  const { resumeTrades } = await import('./followTrade');
  const { PaymentNote } = await import('src/shared/payments/PaymentNote');
  const { getExchangePurpose, getLatePurpose, getLyingAmounts } = await import('./cover');
  const getTold = () => wallet.store.getState().trade.endedTrade;
  const getNote = () => wallet.store.getState().paymentNotes.notes[getExchangePurpose('USDC.e')];
  expect(await trade(purchase)).toBe('completed');
  await until(() => getOpenTrades().length === 0);
  mockHaste = 100;
  // The first transaction pays for the exchange's storage.
  await wallet.control('POST answers', { match: 'send_tx', delayMs: 1 });
  await wallet.control('POST answers', { match: 'send_tx', drop: true, times: 999 });
  expect(await trade(purchase)).toBe('error');
  expect(getLyingAmounts(wallet.store.getState())).toEqual({});
  await wallet.control('DELETE answers');
  mockHaste = 1;
  // An older one that never came must not make the app forget how the last one was signed.
  new PaymentNote(wallet.store, getLatePurpose('USDC.e')).add({ state: 'unknown', amount: '5' });
  resumeTrades(wallet.store);
  await new Promise((resolve) => setTimeout(resolve, 1000));
  expect(getTold()).toBeUndefined();
  expect(getLyingAmounts(wallet.store.getState())).toEqual({});

  const { bytes } = getNote()!.trace as { bytes: string };
  expect(await (await getAccount(wallet.store.getState())).resend(bytes)).toBe('done');
  resumeTrades(wallet.store);
  await until(getTold);
  expect(getTold()).toEqual({ end: 'failed', payment: 'USDC.e' });
  expect(getLyingAmounts(wallet.store.getState())).toEqual({ 'USDC.e': '9.7485' });
  expect(await trade(purchase)).toBe('completed');
  expect(deposits('USDC.e')).toHaveLength(2);
});

it('counts a payment that the exchange shows, though no node tells of it', async () => {
  const { getLyingAmounts } = await import('./cover');
  expect(await trade(purchase)).toBe('completed');
  await until(() => getOpenTrades().length === 0);
  mockHaste = 100;
  // The first transaction pays for the exchange's storage.
  await wallet.control('POST answers', { match: 'send_tx', delayMs: 1 });
  await wallet.control('POST answers', { match: 'send_tx', drop: true, carriedOut: true, times: 999 });
  await wallet.control('POST answers', { match: 'mainnet tx', drop: true, times: 999 });
  await refuseBatch();
  expect(await trade(purchase)).toBe('error');
  expect(deposits('USDC.e')).toHaveLength(2);
  expect(getLyingAmounts(wallet.store.getState())).toEqual({ 'USDC.e': '9.7485' });
});

it('moves nothing without the history by which a trade is known again', async () => {
  await wallet.control('POST answers', { match: 'portfolio/trade/history', status: 500, times: 20 });
  expect(await trade(purchase)).toBe('error');
  expect(deposits('USDC.e')).toEqual([]);
});

it('counts after a log-out what the exchange holds, and uses what reaches it after it was given up', async () => {
  const { PaymentNote } = await import('src/shared/payments/PaymentNote');
  const { findArrival } = await import('./coverOrder');
  const { topUp } = await import('./exchangeBalance');
  const { getExchangePurpose, getLyingAmounts } = await import('./cover');
  const arrive = (amount: string) => wallet.store.dispatch(topUp({ symbol: 'USDC.e', amount })).unwrap();
  // Nothing more is known of a payment that was to bring up to this much what lay there.
  const record = { state: 'unknown', amount: '9.7485' } as const;
  new PaymentNote(wallet.store, getExchangePurpose('USDC.e')).add(record);
  expect(await findArrival(wallet.store, 'USDC.e')).toBe(false);
  await arrive('4');
  expect(await findArrival(wallet.store, 'USDC.e')).toBe(true);
  expect(getLyingAmounts(wallet.store.getState())).toEqual({ 'USDC.e': '4' });

  expect(await trade(purchase)).toBe('completed');
  await until(() => getOpenTrades().length === 0);
  expect(getLyingAmounts(wallet.store.getState())).toEqual({});
  await arrive('5.7485');
  expect(await findArrival(wallet.store, 'USDC.e')).toBe(true);
  expect(getLyingAmounts(wallet.store.getState())).toEqual({ 'USDC.e': '5.7485' });
  expect(await trade(purchase)).toBe('completed');
  expect(deposits('USDC.e')).toEqual([4_000_000n, 5_748_500n, 5_748_500n, 4_000_000n]);
});

it('says so when the payment can’t be bought back, and tries again at the next start', async () => {
  const { getTradeEnd } = await import('../store/trade/tradeRunState');
  const { resumeTrades } = await import('./followTrade');
  await setExchange({ failing: ['purchase', 'fallback'] });
  await wallet.control('POST answers', { match: '/retry', status: 500, times: 5 });
  trading.startTrade(wallet.store, exchange);
  await until(() => run()!.state === 'error');
  expect(getTradeEnd(run()!)).toBe('stuck');

  await setExchange({ failing: [] });
  resumeTrades(wallet.store);
  await until(() => wallet.store.getState().trade.endedTrade);
  expect(wallet.store.getState().trade.endedTrade).toEqual({ end: 'refunded', payment: 'NEAR' });
});

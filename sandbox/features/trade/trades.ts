import { randomUUID } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import { BigNumber } from 'bignumber.js';
import type { TradeHistoryItem } from '../../../src/Portfolio/store/feed/types';
import type { SignedOrderlyRequest } from '../../../src/Portfolio/trade/orders';
import type { TradeBatch, TradeRecord, TradeStatus } from '../../../src/Portfolio/trade/tradeRecord';
import type { AccountRecord } from '../../../src/shared/api/appApi';
import { storedBy } from '../../chain/contract';
import { sum } from '../../chain/sum';
import { Answer, fields, Refusal } from '../../server/endpoint';
import { forUser } from '../../wallet/endpoints';
import { accountState, worldState, type World } from '../../world/World';
import { assetManager, operate } from './assetManager';
import { bookOf, EXCHANGE_FEE, findListed, tokenOf } from './markets';
import { checkAccess, readOrder, type PlacedOrder } from './signatures';

type OrderName = 'sale' | 'purchase' | 'fallback';

export const settings = worldState(() => ({
  /** How long it takes the exchange to show what has arrived on the chain. */
  holdingsDelayMs: 3000,
  /** How long each state of a trade lasts. */
  stepMs: 2000,
  /** Orders that don't fill. */
  failing: [] as OrderName[],
  isUnderMaintenance: false,
}));

const USDC = 'USDC.e';
const PAGE_SIZE = 15;
const zero = new BigNumber(0);

interface Trade extends TradeRecord {
  accountId: string;
  startedAt: number;
  /** When the next state comes, by the world's clock. */
  dueAt: number;
  orders: PlacedOrder[];
  fallback?: PlacedOrder;
  meta: TradeBatch['meta'];
  /** What the trade has on the exchange, in whole tokens. */
  funds: Map<string, BigNumber>;
  /** What went into it and what came out, once that is known. */
  paid: BigNumber;
  received: BigNumber;
}

export const trades = accountState<Trade[]>(() => []);

/** What the exchange shows of an account: its own payments at once, and deposits only when it has seen them. */
export function holdingOf(world: World, accountId: string, symbol: string): BigNumber {
  const { token_account_id, decimals } = findListed(symbol);
  const member = storedBy(assetManager, world.chain.head.state).members.get(accountId);
  const seenUntil = world.clock.now() - settings(world).holdingsDelayMs;
  const unseen = (member?.deposits ?? []).filter(
    ({ token, time }) => token === token_account_id && time > seenUntil,
  );
  const units = (member?.balances.get(token_account_id) ?? 0n) - sum(unseen.map(({ amount }) => amount));
  return new BigNumber(String(units)).shiftedBy(-decimals);
}

const isOver = ({ state }: Trade) =>
  ['claimed', 'failed_claimed'].includes(state) || state === 'fallback_claim_submitted';

/** What no running trade has claimed for itself. */
const freeOf = (world: World, accountId: string, symbol: string): BigNumber =>
  trades(world, accountId)
    .filter((trade) => !isOver(trade))
    .reduce((free, { funds }) => free.minus(funds.get(symbol) ?? 0), holdingOf(world, accountId, symbol));

const toUnits = (symbol: string, amount: BigNumber) =>
  amount.shiftedBy(findListed(symbol).decimals).integerValue(BigNumber.ROUND_DOWN).toFixed();

function change(world: World, { accountId, funds }: Trade, amounts: Record<string, BigNumber>): boolean {
  const changes = Object.fromEntries(
    Object.entries(amounts).map(([symbol, amount]) => [
      findListed(symbol).token_account_id,
      toUnits(symbol, amount),
    ]),
  );
  if (!operate(world, 'settle', { user: accountId, changes })) return false;
  for (const [symbol, amount] of Object.entries(amounts)) {
    funds.set(symbol, (funds.get(symbol) ?? zero).plus(amount));
  }
  return true;
}

/** Fills an order from the book as it is now. */
function fill(world: World, trade: Trade, name: OrderName, order: PlacedOrder): boolean {
  if (settings(world).failing.includes(name)) return false;
  const symbol = tokenOf(order.market);
  const isPurchase = order.side === 'BUY';
  const { asks, bids } = bookOf(world, order.market);
  let rest = new BigNumber(order.quantity);
  let total = zero;
  for (const { price, quantity } of isPurchase ? asks : bids) {
    if (isPurchase ? price > Number(order.price) : price < Number(order.price)) break;
    const taken = BigNumber.min(rest, quantity);
    total = total.plus(taken.times(price));
    rest = rest.minus(taken);
  }
  const filled = new BigNumber(order.quantity).minus(rest);
  if (filled.isZero() || (!order.isPartial && rest.gt(0))) return false;
  const [spent, cost, brought, amount] = isPurchase
    ? [USDC, total, symbol, filled]
    : [symbol, filled, USDC, total];
  if ((trade.funds.get(spent) ?? zero).lt(cost)) return false;

  const fee = amount.times(EXCHANGE_FEE / 100);
  if (!change(world, trade, { [spent]: cost.negated(), [brought]: amount.minus(fee) })) return false;
  trade.responses.push({
    quantity: filled.toNumber(),
    average_executed_price: total.div(filled).toNumber(),
    total_fee: fee.toNumber(),
  });
  if (name !== 'fallback') trade.received = amount.minus(fee);
  if (name === 'sale' || trade.orders.length === 1) trade.paid = cost;
  return true;
}

/** The server keeps the app's fee out of what the orders have left over. */
function keepFee(world: World, trade: Trade): void {
  const { meta, orders, responses, funds } = trade;
  const [order] = orders;
  const isPurchase = orders.at(-1)!.side === 'BUY';
  const left = isPurchase
    ? (funds.get(USDC) ?? zero)
    : trade.received.minus(new BigNumber(order!.quantity).times(order!.price));
  const price = meta.symbol === USDC ? 1 : responses[0]!.average_executed_price;
  const kept = BigNumber.min(
    BigNumber.max(left, 0),
    new BigNumber(meta.feeAmount).times(price),
  ).decimalPlaces(6, BigNumber.ROUND_DOWN);
  if (kept.gt(0) && change(world, trade, { [USDC]: kept.negated() }) && meta.symbol === USDC) {
    trade.paid = trade.paid.plus(kept);
  }
}

/** Brings everything that the trade has left on the exchange to the user's account. */
function payOut(world: World, { accountId, funds }: Trade): void {
  for (const [symbol, amount] of funds) {
    const units = toUnits(symbol, amount);
    const token = findListed(symbol).token_account_id;
    if (units !== '0') operate(world, 'pay_out', { user: accountId, token, amount: units });
  }
}

/** What follows each state. A trade rests in those that aren't here. */
const following: Partial<Record<TradeStatus, (world: World, trade: Trade) => TradeStatus>> = {
  initial_order_submitted(world, trade) {
    const [first] = trade.orders;
    const name = first!.side === 'SELL' ? 'sale' : 'purchase';
    return fill(world, trade, name, first!) ? 'initial_hook_received' : 'failed';
  },
  initial_hook_received: (_, { orders }) => (orders.length > 1 ? 'final_order_submitted' : 'completed'),
  final_order_submitted: (world, trade) =>
    fill(world, trade, 'purchase', trade.orders[1]!) ? 'final_hook_received' : 'fallback_order_submitted',
  final_hook_received: () => 'completed',
  fallback_order_submitted: (world, trade) =>
    fill(world, trade, 'fallback', trade.fallback!) ? 'fallback_completed' : 'fallback_order_failed',
  completed(world, trade) {
    keepFee(world, trade);
    return 'claim_submitted';
  },
  claim_submitted(world, trade) {
    payOut(world, trade);
    return 'claimed';
  },
  fallback_completed(world, trade) {
    payOut(world, trade);
    return 'fallback_claim_submitted';
  },
  failed: () => 'failed_claim_submitted',
  failed_claim_submitted(world, trade) {
    payOut(world, trade);
    return 'failed_claimed';
  },
};

/** Moves a trade on as far as the clock says. */
function catchUp(world: World, trade: Trade): void {
  for (let next = following[trade.state]; next && trade.dueAt <= world.clock.now();) {
    trade.state = next(world, trade);
    trade.dueAt += settings(world).stepMs;
    next = following[trade.state];
  }
}

async function follow(world: World, trade: Trade): Promise<void> {
  while (following[trade.state]) {
    await wait(Math.max(trade.dueAt - world.clock.now(), 1), undefined, { ref: false });
    catchUp(world, trade);
  }
}

const write = ({ id, state, responses }: Trade): TradeRecord => ({ id, state, responses });

function findTrade(world: World, { account_id }: AccountRecord, id: string): Trade {
  const trade = trades(world, account_id).find((one) => one.id === id);
  if (!trade) throw new Refusal(404, 'trade_not_found');
  catchUp(world, trade);
  return trade;
}

/** What an order spends, at its limit price. */
const costOf = ({ market, side, quantity, price }: PlacedOrder): [symbol: string, amount: BigNumber] =>
  side === 'BUY' ? [USDC, new BigNumber(quantity).times(price)] : [tokenOf(market), new BigNumber(quantity)];

function statusOf({ state }: Trade): TradeHistoryItem['resource']['status'] {
  if (state === 'claimed') return 'completed';
  if (state === 'fallback_claim_submitted' || state === 'failed_claimed') return 'refund';
  return state.startsWith('fail') || state.startsWith('fallback') ? 'failed' : 'pending';
}

function describe(trade: Trade): TradeHistoryItem {
  const { meta, orders, paid, received, funds, startedAt } = trade;
  const last = orders.at(-1)!;
  const [, cost] = costOf(orders[0]!);
  const status = statusOf(trade);
  const expected = last.side === 'BUY' ? last.quantity : new BigNumber(last.quantity).times(last.price);
  const text = (amount: BigNumber.Value) => new BigNumber(amount).decimalPlaces(6).toFixed();
  return {
    timestamp: `${Math.floor(startedAt)}000`,
    resource: {
      status,
      sell_currency: meta.symbol,
      sell_amount: text(paid.gt(0) ? paid : cost),
      purchase_currency: last.side === 'BUY' ? tokenOf(last.market) : USDC,
      purchase_amount: text(status === 'completed' ? received : expected),
      ...(status === 'refund' && {
        refund_currency: meta.symbol,
        refund_amount: text(funds.get(meta.symbol) ?? 0),
      }),
    },
  };
}

/** Earlier trades, which the exchange has forgotten. */
export const pastTrades = accountState<TradeHistoryItem[]>(() => []);

export const tradeEndpoints = [
  forUser('POST portfolio/trades.json', ({ world, user, body }) => {
    const { account_id: accountId } = user;
    const batch = fields<TradeBatch>(body, 'orders', 'check_balance', 'meta');
    checkAccess(world, user, batch.check_balance, 'GET/v1/client/holding?all=false');
    const orders = batch.orders.map((order) => readOrder(world, user, order));
    const [first, second] = orders;
    if (!first || (second && (first.side !== 'SELL' || second.side !== 'BUY' || !batch.fallback))) {
      throw new Refusal(
        422,
        'invalid_orders',
        'The sale comes before the purchase, and both need a fallback',
      );
    }
    const [symbol, cost] = costOf(first);
    if (freeOf(world, accountId, symbol).lt(cost)) {
      throw new Refusal(422, 'insufficient_balance', 'The exchange balance does not cover the order');
    }
    const { stepMs } = settings(world);
    const now = world.clock.now();
    const trade: Trade = {
      id: randomUUID(),
      state: 'initial_order_submitted',
      responses: [],
      accountId,
      startedAt: now,
      dueAt: now + stepMs,
      orders,
      fallback: batch.fallback && readOrder(world, user, batch.fallback),
      meta: batch.meta,
      funds: new Map([[symbol, cost]]),
      paid: zero,
      received: zero,
    };
    trades(world, accountId).push(trade);
    void follow(world, trade);
    return write(trade);
  }),

  forUser('GET portfolio/trades/:id', ({ world, user, parts }) => write(findTrade(world, user, parts.id))),

  forUser('POST portfolio/trades/:id/retry', ({ world, user, parts, body }) => {
    const trade = findTrade(world, user, parts.id);
    const { type, order } = fields<{ type: string; order: SignedOrderlyRequest }>(body, 'type', 'order');
    if (type !== 'buyback' || trade.state !== 'fallback_order_failed') {
      throw new Refusal(409, 'nothing_to_retry', 'The trade waits for no order');
    }
    trade.fallback = readOrder(world, user, order);
    trade.state = 'fallback_order_submitted';
    trade.dueAt = world.clock.now() + settings(world).stepMs;
    void follow(world, trade);
    return write(trade);
  }),

  forUser('GET portfolio/trade/history.json', ({ world, user, query }) => {
    const running = trades(world, user.account_id);
    running.forEach((trade) => catchUp(world, trade));
    const items = [...running.map(describe).reverse(), ...pastTrades(world, user.account_id)];
    const size = Number(query.get('per_page') ?? PAGE_SIZE);
    const page = Number(query.get('page') || 1);
    const next_page = page * size < items.length ? page + 1 : null;
    return new Answer(items.slice((page - 1) * size, page * size), { next_page });
  }),
];

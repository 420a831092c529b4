import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { changeOnce } from 'src/shared/api/changeOnce';
import { FRESH } from 'src/shared/api/fresh';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { getIsWalletRegistered } from 'src/shared/chain/getIsWalletRegistered';
import { storageDeposit } from 'src/shared/chain/storageDeposit';
import { getTokenMetadataBySymbol } from 'src/shared/chain/tokens/tokensSelectors';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import type { WalletStore } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { watchSession } from 'src/shared/store/session/watchSession';
import { BN, type DecimalValue, type Tokens } from 'src/utils/decimal';
import { sleep } from 'src/utils/sleep';
import { orderlyPrivate } from '../store/trade/marketApi';
import { sendTradeOrdersBatch } from '../store/trade/tradeRequests';
import { tradeActions } from '../store/trade/tradeSlice';
import { isUntaken, TradeProcessingState, type TradeRun } from '../store/trade/tradeRunState';
import { readBooks } from './books';
import { noteTold, spendCover } from './cover';
import { coverOrder } from './coverOrder';
import { followTrade, untilTaken } from './followTrade';
import { readLastStart, readSentTrade } from './history';
import { logOf } from './logOf';
import { getOrderlyFriendlyTokenSymbol } from './markets';
import { openRequestManager } from './openRequestManager';
import { forgetTrade, noteTrade, type OpenTrade, type SentTrade } from './openTrades';
import type { OrderlyRequestManager, SignedOrderlyRequest } from './orders';
import { createQuotes, getReceived, type CryptoExchangeData } from './quote';
import { readQuoteSettings } from './quoteSettings';
import type { PaymentMethodType } from './records';
import type { TradeBatch, TradeMeta } from './tradeRecord';

export interface TradeOrder {
  /** How much of `purchase` is bought. */
  amount: DecimalValue;
  purchase: string;
  payment: string;
  paymentType: PaymentMethodType;
  /** The prices that the user has seen, in USDC.e. */
  previousSellPrice: DecimalValue;
  previousPurchasePrice: DecimalValue;
  /** What the user has seen as paid, fees included, and what that would have brought. */
  previousPaid: DecimalValue;
  previousReceived: DecimalValue;
  /** How much of `purchase` the balance does not cover and a currency can buy. */
  fiatRemaining?: number;
}

/** The share by which a figure may have moved since the user has seen it. */
const TOLERANCE = 0.01;

/** A price that was 0 must still be. */
export const isExceedingSlippage = (shown: DecimalValue, now: DecimalValue): boolean =>
  new BN(now).minus(shown).abs().gt(new BN(shown).times(TOLERANCE));

/** An order that takes more of a book costs more at the same limit price. */
const isWorse = (order: TradeOrder, quote: CryptoExchangeData): boolean =>
  isExceedingSlippage(order.previousPurchasePrice, quote.purchasePrice) ||
  isExceedingSlippage(order.previousSellPrice, quote.sellPrice) ||
  quote.uiSellQuantity.gt(new BN(order.previousPaid).times(1 + TOLERANCE)) ||
  getReceived(quote).lt(new BN(order.previousReceived).times(1 - TOLERANCE));

let runs = 0;

/** What a swipe has confirmed. As long as the server has not taken the last trade, there is no other. */
export function startTrade(store: WalletStore, order: TradeOrder): void {
  const { run } = store.getState().trade;
  if (run && isUntaken(run)) {
    store.dispatch(tradeActions.setRunLeft(false));
    return;
  }
  const id = ++runs;
  const { purchase, payment, fiatRemaining = 0 } = order;
  const { IDLE: state } = TradeProcessingState;
  store.dispatch(
    tradeActions.runStarted({ id, startedAt: Date.now(), purchase, payment, fiatRemaining, state }),
  );
  void trade(store, order, (changes) => store.dispatch(tradeActions.runChanged({ id, ...changes })));
}

type Report = (changes: Partial<Omit<TradeRun, 'id'>>) => void;

async function trade(store: WalletStore, order: TradeOrder, report: Report): Promise<void> {
  const session = watchSession(store);
  try {
    const quote = await quoteAnew(store, order);
    // Whoever has signed in meanwhile would pay.
    session.ensureCurrent();
    if (!quote) return report({ state: TradeProcessingState.ERROR });
    if (isWorse(order, quote)) return report({ state: TradeProcessingState.SLIPPAGE_EXCEEDED });
    report({ state: TradeProcessingState.PROCESSING });
    const placed = await BackgroundTasks.run(() => place(store, order, quote), 'roziv-wallet-trade', {
      taskDesc: 'Trade in Progress',
    });
    const outcome = await followTrade(store, placed, () => report({ isTaken: true }));
    report({ state: TradeProcessingState.COMPLETED, outcome });
  } catch {
    report({ state: TradeProcessingState.ERROR });
  }
}

async function quoteAnew(
  store: WalletStore,
  { amount, purchase, payment, paymentType }: TradeOrder,
): Promise<CryptoExchangeData | undefined> {
  if (paymentType === 'fiat') return undefined;
  const [books, settings] = await Promise.all([
    readBooks(store.dispatch, purchase, payment),
    readQuoteSettings(store),
  ]);
  return createQuotes(settings).getCryptoExchangeData(
    amount,
    purchase,
    books.purchaseToken,
    payment,
    paymentType,
    books.paymentMethod,
  );
}

type SignOrder = (manager: OrderlyRequestManager) => SignedOrderlyRequest;

interface Plan {
  /** What must be on the exchange for the first order. */
  cover: { symbol: string; amount: BN };
  orders: [SignOrder, ...SignOrder[]];
  fallback?: SignOrder;
}

/** One order against USDC.e, or the sale of one token and the purchase of another. */
function planTrade(purchase: string, payment: string, quote: CryptoExchangeData): Plan {
  const order = (symbol: string, quantity: BN, price: BN) => ({
    symbol: getOrderlyFriendlyTokenSymbol(symbol),
    quantity: quantity.toNumber(),
    price: price.toNumber(),
  });
  const buy = order(purchase, quote.purchaseQuantity, quote.purchasePrice);
  const sell = order(payment, quote.sellQuantity, quote.sellPrice);
  const buyback = order(payment, quote.fallbackQuantity, quote.fallbackPrice);
  const cover = { symbol: payment, amount: quote.sellQuantity };

  const signPurchase: SignOrder = (manager) => manager.buy(buy);
  const signSale: SignOrder = (manager) => manager.sell(sell);
  if (payment === TokenSymbol.USDC) return { cover, orders: [signPurchase] };
  if (purchase === TokenSymbol.USDC) return { cover, orders: [signSale] };
  return { cover, orders: [signSale, signPurchase], fallback: (manager) => manager.buyback(buyback) };
}

/** Signs one order, and then lets a phone's screen answer: a whole batch would keep it for a second. */
async function signOrder(manager: OrderlyRequestManager, sign: SignOrder): Promise<SignedOrderlyRequest> {
  const order = sign(manager);
  await sleep(0);
  return order;
}

async function signOrders(
  manager: OrderlyRequestManager,
  { orders, fallback }: Plan,
): Promise<Pick<TradeBatch, 'orders' | 'fallback'>> {
  const signed: SignedOrderlyRequest[] = [];
  for (const order of orders) signed.push(await signOrder(manager, order));
  return { orders: signed, ...(fallback && { fallback: await signOrder(manager, fallback) }) };
}

/** Ends when the server has the orders, or may have them. */
async function place(
  store: WalletStore,
  { purchase, payment }: TradeOrder,
  quote: CryptoExchangeData,
): Promise<OpenTrade> {
  const session = watchSession(store);
  const readStart = () => readLastStart(store, { purchase, payment });
  // A trade whose answer is lost is known again by the start of the one before. Nothing may move unless that can be read.
  await Promise.all([readStart(), registerWithTokens(store, purchase)]);
  await untilTaken();
  session.ensureCurrent();
  const manager = await openRequestManager(store);
  const plan = planTrade(purchase, payment, quote);
  // A first try: without a usable key nothing may move.
  await signOrder(manager, plan.orders[0]);

  try {
    // The exchange refuses what is signed by a clock that is wrong. Nothing may have moved by then.
    await store.dispatch(orderlyPrivate.endpoints.getClientHolding.initiate(undefined, FRESH)).unwrap();
    session.ensureCurrent();
    const spent = await coverOrder(store, plan.cover.symbol, plan.cover.amount);
    const after = await readStart();
    const meta: TradeMeta = {
      symbol: payment,
      feeAmount: quote.fee.toNumber(),
      purchasePriceMin: quote.purchasePriceMin.toNumber(),
      sellPriceMax: quote.sellPriceMax.toNumber(),
    };
    // Signed anew: the exchange refuses what has waited for the money.
    const signed = await signOrders(manager, plan);
    session.ensureCurrent();
    const batch = { ...signed, check_balance: manager.clientHolding(), meta };
    return await send(store, batch, { purchase, payment, after }, spent);
  } catch (error) {
    if (session.isCurrent()) noteTold(store, payment);
    analytics.trackEvent(tradeEvent.ORDERS_CREATION_ERROR, logOf(error));
    throw error;
  }
}

/** Gives the trade by its id, or as it was sent where the answer is lost. Fails when the server has not taken it. */
async function send(
  store: WalletStore,
  batch: TradeBatch,
  sent: SentTrade,
  spent: Tokens,
): Promise<OpenTrade> {
  const session = watchSession(store);
  const place = async (): Promise<OpenTrade> => {
    const { id } = await store.dispatch(sendTradeOrdersBatch(batch)).unwrap();
    // The notes would be those of the next user.
    session.ensureCurrent();
    const taken = { id: String(id), payment: sent.payment };
    noteTrade(store, taken);
    spendCover(store, sent.payment, spent);
    forgetTrade(store, sent);
    return taken;
  };
  noteTold(store, sent.payment);
  noteTrade(store, sent, spent);
  try {
    return await changeOnce(session, place, async () => (await readSentTrade(store, sent)) && sent);
  } catch (error) {
    session.ensureCurrent();
    if (error instanceof UnknownOutcomeError) return sent;
    forgetTrade(store, sent);
    throw error;
  }
}

/** The account can receive what was bought, and USDC.e, which is left over where one token is traded for another. */
async function registerWithTokens({ dispatch, getState }: WalletStore, purchase: string): Promise<void> {
  const accountId = getAccountId(getState())!;
  const contracts = [purchase, TokenSymbol.USDC]
    // Nobody registers for NEAR, whatever contract the server names.
    .filter((symbol) => symbol !== TokenSymbol.NEAR)
    .flatMap((symbol) => getTokenMetadataBySymbol(symbol)(getState())?.contract_address || []);
  const register = async (contractId: string) => {
    if (await dispatch(getIsWalletRegistered({ receiverId: accountId, contractId })).unwrap()) return;
    await dispatch(storageDeposit({ accountId, contractId })).unwrap();
    analytics.trackEvent(tradeEvent.FT_STORAGE_DEPOSIT_SUCCESS, { contract: contractId });
  };
  try {
    await Promise.all([...new Set(contracts)].map(register));
  } catch (error) {
    analytics.trackEvent(tradeEvent.CONTRACT_REGISTRATION_ERROR, logOf(error));
    throw error;
  }
}

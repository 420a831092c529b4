import type * as Testing from '@testing-library/react';
import type { ReactNode } from 'react';
import { Suspense, use } from 'react';
import { Provider } from 'react-redux';
import { appApi } from 'src/shared/api/appApi';
import { onboardingApi } from 'src/shared/api/onboardingApi';
import { balanceActions } from 'src/shared/chain/balances/balancesSlice';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import { getPaymentRecord } from 'src/shared/payments/paymentNotesSlice';
import { metaActions } from 'src/shared/relayer/metaSlice';
import { getDeserialization } from 'src/shared/relayer/deserialization';
import { metaApi } from 'src/shared/relayer/metaApi';
import { getPendingSequence } from 'src/shared/relayer/metaSelectors';
import { Phone } from 'src/testing/Phone';
import { ftTransfer, transaction } from '../../../../sandbox/relayer/operations';
import { rozivToken } from '../../../../sandbox/chain/contracts/rozivToken';
import { balancesOf } from '../../../../sandbox/chain/balances';
import type { LoggedRequest } from '../../../../sandbox/server/requestLog';
import type { Entity } from 'src/shared/relayer/entityTypes';
import { startWallet } from 'src/testing/startWallet';
import { FeeableAction } from './FeeableAction';
import { ToastType } from './Toast/types';
import type { FeeableActionCallbacks, FeeableActionConfigs, QuoteViewProps } from './types';

// The engine alone: its view is whatever gets these properties.
let view: QuoteViewProps | undefined;
jest.mock('./Quote/QuoteView', () => ({
  QuoteView(props: QuoteViewProps) {
    view = props;
    return null;
  },
}));
// A second of the app's waiting takes a twentieth.
jest.mock('src/utils/sleep', () => ({
  sleep: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 20)),
}));
process.env.RTL_SKIP_AUTO_CLEANUP = 'true';

const zero = { roziv: '0', human: '0' };
const anyQuote = { transactions: [], fee_subtotal: zero, fee_total: zero, fee_after_next_ad_view: zero };
const maya = 'maya.roziv.near';
const payMaya = (amount: string): Entity<'custom_transaction_sequence'> => ({
  type: 'custom_transaction_sequence',
  transactions: [transaction(rozivToken.accountId, ftTransfer({ receiver_id: maya, amount }))],
});

describe('the fee widget', () => {
  let wallet: Awaited<ReturnType<typeof startWallet>>;
  let testing: typeof Testing;

  beforeAll(async () => {
    wallet = await startWallet();
    testing = await import('@testing-library/react');
    wallet.store.dispatch(balanceActions.setBalancesLoaded());
  });
  beforeEach(async () => {
    view = undefined;
    await wallet.control('PATCH relayer', { delayMs: 100, ttlSec: 60 });
    await wallet.control('DELETE requests');
    await wallet.control('DELETE answers');
  });
  afterEach(() => {
    testing.cleanup();
    jest.restoreAllMocks();
  });
  afterAll(() => wallet.sandbox.close());

  async function show(entity: Entity, callbacks?: FeeableActionCallbacks, configs?: FeeableActionConfigs) {
    wallet.store.dispatch(metaActions.regenerateId(entity.type));
    const id = wallet.store.getState().meta.ids[entity.type];
    // Phones keep a screen that is out of view from being drawn, as this does.
    const never = new Promise<never>(() => undefined);
    const Freezer = ({ isFrozen, children }: { isFrozen: boolean; children: ReactNode }) =>
      isFrozen ? use(never) : children;
    const draw = (shown: Entity, { isFrozen = false } = {}) => (
      <Provider store={wallet.store}>
        <Phone>
          <Suspense>
            <Freezer isFrozen={isFrozen}>
              <FeeableAction key={id} id={id} entity={shown} callbacks={callbacks} configs={configs} />
            </Freezer>
          </Suspense>
        </Phone>
      </Provider>
    );
    const { rerender } = testing.render(draw(entity));
    return (...next: Parameters<typeof draw>) => rerender(draw(...next));
  }
  const until = (check: () => unknown) => testing.waitFor(check);
  const requests = (match: string) => wallet.control<LoggedRequest[]>(`GET requests?match=${match}`);

  it('offers another try where the relayer refuses to quote, and goes on when it no longer does', async () => {
    const refusal = { errors: [{ code: 'not_now', status: 422 }] };
    await wallet.control('POST answers', { match: 'quotes', status: 422, body: refusal, times: 99 });
    await show(payMaya('5'));
    const retry = await testing.screen.findByText('Try again');
    await wallet.control('DELETE answers');
    testing.fireEvent.click(retry);
    await until(() => expect(view?.quote).toBeDefined());
    expect(testing.screen.queryByText('Try again')).toBeNull();
  });

  it('shows a quote, refreshes it when it has expired, and pays it once for a swipe', async () => {
    await wallet.control('PATCH relayer', { ttlSec: 2 });
    const told: string[] = [];
    await show(payMaya('5'), {
      onQuoteLoaded: () => void told.push('quote'),
      onTransactionsCompleted: ({ total }) => void told.push(`paid ${total.toString()}`),
    });
    await until(() => expect(view?.quote.ttl_sec).toBe(2));
    const first = view!.quote;
    await until(() => expect(view?.quote.timestamp).toBeGreaterThan(first.timestamp));
    expect(told).toEqual(['quote', 'quote']);

    // The quote of the swipe must not run out on a busy machine.
    await wallet.control('PATCH relayer', { ttlSec: 60 });
    await until(() => expect(view?.quote.ttl_sec).toBe(60));
    const { onSwipe } = view!;
    testing.act(() => {
      onSwipe();
      onSwipe();
    });
    await until(() => expect(view).toMatchObject({ loading: true, transactionId: expect.any(String) }));
    view!.onSwipe();
    await until(() => expect(view).toMatchObject({ loading: false, transactionId: undefined }));
    expect(told.filter((line) => line !== 'quote')).toEqual(['paid 800000000000000005']);
    expect(balancesOf(wallet.sandbox.world, maya).ROZIV).toBe('310.000000000000000005');
  });

  it('signs no quote that does something else than the screen says', async () => {
    const isExpected = jest.fn(() => false);
    await show(payMaya('5'), undefined, { isExpected });
    await until(() => expect(view?.loading).toBe(false));
    testing.act(() => view!.onSwipe());
    await until(() => expect(isExpected).toHaveBeenCalled());
    await until(() => expect(view?.loading).toBe(false));
    expect(await requests('POST%20/wallet/api/v1/relayer/transaction_sequences')).toEqual([]);
  });

  it('reads what a Roziv is worth: the fee shows in dollars too', async () => {
    await show(payMaya('5'));
    await until(() => expect(wallet.store.getState().portfolio.data.roziv?.usd).toBeGreaterThan(0));
  });

  it('pays by the quote that arrives after the swipe, unless its fee or its total is higher', async () => {
    const onTransactionsCompleted = jest.fn();
    const onTransactionsFailed = jest.fn();
    await show(payMaya('5'), { onTransactionsCompleted, onTransactionsFailed });
    await until(() => expect(view).toBeDefined());
    const { quote } = view!;
    const swipeDuringRefresh = async (answer?: object) => {
      const { length } = await requests('PATCH');
      await wallet.control('POST answers', { match: 'PATCH', delayMs: 500, ...answer });
      testing.act(() => view!.onAdClose());
      await until(async () => expect(await requests('PATCH')).toHaveLength(length + 1));
      testing.act(() => view!.onSwipe());
    };

    const fee = {
      receiver_id: 'relayer',
      amount: '900000000000000000',
      memo: `kv:r:gas_payment:${quote.id}`,
    };
    const transactions = [quote.transactions[0], transaction(rozivToken.accountId, ftTransfer(fee))];
    await swipeDuringRefresh({ status: 200, body: { data: { quote: { ...quote, transactions } } } });
    await until(() => testing.screen.getByText(/The fee has changed/));
    await until(() => expect(view!.loading).toBe(false));
    const dearer = [
      ...payMaya('500').transactions,
      transaction(rozivToken.accountId, ftTransfer({ ...fee, amount: '899999999999999999' })),
    ];
    await swipeDuringRefresh({ status: 200, body: { data: { quote: { ...quote, transactions: dearer } } } });
    await until(() => expect(view!.loading).toBe(false));
    expect(await requests('transaction_sequences.json')).toEqual([]);
    expect(onTransactionsFailed).not.toHaveBeenCalled();

    const ad = { user: 'mainnet:sandy.roziv.near', quoteId: quote.id };
    await wallet.store.dispatch(metaApi.endpoints.watchAd.initiate(ad)).unwrap();
    await swipeDuringRefresh();
    await until(() => expect(onTransactionsCompleted).toHaveBeenCalled());
    expect(onTransactionsCompleted.mock.lastCall[0].total.toString()).toBe('600000000000000005');
  });

  it('says why a payment failed, and offers no further one before it knows what the relayer still holds', async () => {
    const onTransactionsFailed = jest.fn();
    await show(payMaya('5'), { onTransactionsFailed });
    await until(() => expect(view).toBeDefined());
    const held = { data: { transaction_sequence: { id: 's1', transactions: [] } } };
    const refusal = {
      errors: [{ code: 'sequence_pending', status: 409, title: 'Another payment is under way' }],
    };
    const match = 'POST /wallet/api/v1/relayer/transaction_sequences.json';
    await wallet.control('POST answers', { match, status: 409, body: refusal });
    // It is asked for before the submission, to see whether it is this very payment, and then for the view.
    await wallet.control('POST answers', { match: 'accepted.json', status: 200, body: held, times: 3 });

    testing.act(() => view!.onSwipe());
    await until(() => testing.screen.getByText(/Another payment is under way/));
    expect(onTransactionsFailed).toHaveBeenCalledWith(refusal, { completed: [], isUnknown: false });
    await until(() => expect(view!.loading).toBe(false));
    expect(getPendingSequence(wallet.store.getState())?.id).toBe('s1');
  });

  it('cancels what an earlier run has left, and has the feature begin anew', async () => {
    const regenerateQuoteId = jest.fn();
    const held = { data: { transaction_sequence: { id: 's1', transactions: [] } } };
    await wallet.control('POST answers', { match: 'accepted.json', status: 200, body: held, times: 99 });
    await show(payMaya('5'), undefined, { regenerateQuoteId });
    await until(() => expect(view).toBeDefined());
    await until(() => testing.screen.getByText('Pending transaction'));

    // A promotion is told of a moment after it comes up.
    await new Promise((resolve) => setTimeout(resolve, 500));
    testing.act(() => view!.onShowToast(ToastType.DISCOUNT_APPLIED));
    testing.screen.getByText('Discount Applied');
    await until(() => testing.screen.getByText('Pending transaction'));

    // After this the relayer may never tell again what it has carried out.
    const paid = { ...payMaya('5').transactions[0], position: 0, status: 'executed' };
    const body = { data: { transaction_sequence: { id: 's1', transactions: [paid] } } };
    await wallet.control('POST answers', {
      match: 'GET /wallet/api/v1/relayer/transaction_sequences/s1',
      status: 200,
      body,
    });
    new PaymentNote(wallet.store, 'draw/1').add({ trace: { sequenceId: 's1' } });
    testing.act(() => view!.onCancel());
    await until(() => testing.screen.getByText(/transaction_sequence_not_found|Something went wrong/));
    expect(regenerateQuoteId).not.toHaveBeenCalled();
    expect(getPaymentRecord('draw/1')(wallet.store.getState())?.state).toBe('paid');

    await wallet.control('POST answers', { match: 'DELETE', status: 200, body: { data: null } });
    await until(() => expect(view!.loading).toBe(false));
    testing.act(() => view!.onCancel());
    await until(() => expect(regenerateQuoteId).toHaveBeenCalledTimes(1));
    await until(() => expect(testing.screen.queryByRole('status')).toBeNull());
  });

  it('offers no swipe on an incomplete quote, nor before it knows whether something is pending', async () => {
    const onLoadQuoteFailed = jest.fn();
    const id = wallet.store.getState().meta.ids.custom_transaction_sequence;
    for (const lacking of [{ transactions: undefined }, { fee_total: null }]) {
      const body = { data: { quote: { ...anyQuote, id, ...lacking } } };
      await wallet.control('POST answers', { match: 'PATCH', status: 200, body });
    }
    await wallet.control('POST answers', { match: 'accepted.json', status: 502, times: 99 });
    await show(payMaya('5'), { onLoadQuoteFailed });
    await until(() => expect(view).toBeDefined());
    expect(onLoadQuoteFailed).toHaveBeenCalledTimes(2);
    await until(async () => expect((await requests('accepted.json')).length).toBeGreaterThan(3));
    expect(view!.loading).toBe(true);

    await wallet.control('DELETE answers');
    await until(() => expect(view!.loading).toBe(false));
  });

  it.each([-600_000, 600_000])(
    'renews a quote by its age, with a clock that is %d ms off, and out of view',
    async (offset) => {
      const now = Date.now.bind(Date);
      const { world } = wallet.sandbox;
      jest.spyOn(world.clock, 'now').mockImplementation(now);
      jest.spyOn(Date, 'now').mockImplementation(() => now() + offset);
      await wallet.control('PATCH relayer', { ttlSec: 2 });
      const give = await show(payMaya('5'));
      await until(() => expect(view).toBeDefined());
      give(payMaya('5'), { isFrozen: true });
      await until(async () => expect(await requests('PATCH')).toHaveLength(3));
      const [first, second, third] = (await requests('PATCH')).map(({ at }) => at);
      // A clock that is believed renews at once. A busy machine may tell of a request late.
      expect(Math.min(second! - first!, third! - second!)).toBeGreaterThan(900);
    },
  );

  it('quotes what it is given last, also when that changes during a request, and offers nothing else', async () => {
    await wallet.control('POST answers', { match: 'PATCH', delayMs: 300 });
    const give = await show(payMaya('5'));
    await until(async () => expect(await requests('PATCH')).toHaveLength(1));
    give(payMaya('5'));
    give(payMaya('7'));
    const { deserializeTotalAmount } = getDeserialization(wallet.store.getState());
    await until(() =>
      expect(view && deserializeTotalAmount(view.quote.transactions).toString()).toBe('800000000000000007'),
    );
    expect(await requests('PATCH')).toHaveLength(2);

    await until(() => expect(view!.loading).toBe(false));
    const { id, timestamp } = view!.quote;
    give(payMaya('9'));
    expect(view).toMatchObject({ quote: { id, timestamp }, loading: true });
    await until(() => expect(view!.loading).toBe(false));
    expect(deserializeTotalAmount(view!.quote.transactions).toString()).toBe('800000000000000009');
  });

  it('asks for nothing before the feature is ready, and offers another try when that fails', async () => {
    let fail = (_: Error) => {};
    const onQuoteBeforeLoaded = jest
      .fn(() => Promise.resolve())
      .mockReturnValueOnce(new Promise((_, reject) => (fail = reject)));
    await show(payMaya('5'), { onQuoteBeforeLoaded });
    await new Promise((resolve) => setTimeout(resolve, 1300));
    testing.act(() => fail(new Error('No draft')));
    await until(() => testing.screen.getByText(/No draft/));
    await new Promise((resolve) => setTimeout(resolve, 1300));
    expect(await requests('relayer/')).toEqual([]);
    testing.fireEvent.click(testing.screen.getByText('Try again'));
    await until(() => expect(view?.quote).toBeDefined());
  });

  it('hands over what the server made of an operation that it did not know yet', async () => {
    const onQuoteLoaded = jest.fn();
    const answer = {
      quote: { ...anyQuote, id: 'q9' },
      entity: { type: 'multichain/evm/transfer_request', id: 'e9' },
    };
    await wallet.control('POST answers', {
      match: 'POST /wallet/api/v1/relayer/quotes.json',
      status: 200,
      body: { data: answer },
    });
    const entity = {
      type: 'multichain/evm/transfer_request',
      network_id: '1',
      to: '0x1',
      value: '0',
    } as const;
    await show(entity, { onQuoteLoaded });
    await until(() => expect(onQuoteLoaded).toHaveBeenCalledWith(answer.quote, answer.entity));
  });

  it('hands over the gift before the first quote with discounts', async () => {
    const { dispatch } = wallet.store;
    await wallet.control('PATCH flags', { feature_meta_txns_discounts: true });
    await dispatch(appApi.endpoints.getConfig.initiate({ 'wallet.user_has_telegram_app': false }));
    const items = [{ feature_name: 'promo_discounts', reason: null, completed_at: null }];
    await wallet.control('POST answers', { match: 'onboardings', status: 200, body: { data: { items } } });
    await dispatch(onboardingApi.endpoints.getOnboardingStatus.initiate());

    await show(payMaya('5'));
    const accept = await testing.screen.findByText('Continue');
    expect(view).toBeUndefined();
    await until(() => {
      // The button comes into view a while after the gift.
      testing.fireEvent.click(accept);
      expect(view?.quote).toMatchObject({ left_promo_discounts: 3, promo_discount_percentage: 50 });
    });
  });
});

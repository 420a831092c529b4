/*
 * Checks the feature's store in two ways. The first group runs a real store against a sandbox
 * server, whose data and answers are changed through wallet.control before the store's own
 * requests are sent. It covers the grouping of offers, the ordering of a purchase and the merging
 * of history pages. The tables at the end call the pure functions of offerState directly and need
 * no wallet.
 */
import { startWallet } from 'src/testing/startWallet';
import { BN, type Units } from 'src/utils/decimal';
import { orders } from '../../../sandbox/features/purchases/orders';
import { canAffordPurchase, getRedeemingState } from './offerState';

describe('with the server', () => {
  let wallet: Awaited<ReturnType<typeof startWallet>>;
  let endpoints: typeof import('./redeemableRewardsApi').redeemableRewardsApi.endpoints;
  let selectors: typeof import('./rewardsV2Selectors');

  // A new wallet for each test keeps changed offers and prepared answers from reaching the next
  // one.
  beforeEach(async () => {
    wallet = await startWallet();
    ({ endpoints } = (await import('./redeemableRewardsApi')).redeemableRewardsApi);
    selectors = await import('./rewardsV2Selectors');
  });
  afterEach(() => wallet.sandbox.close());

  // The gym's end lies 1000 seconds after the epoch, long past, yet it stays among the coming
  // ones. Yoga has no product left, hence none in stock, and moves to the finished ones. The three
  // rows follow the key order of the groups: active, coming_soon, finished.
  it('counts offers as finished that are over or sold out, unless they are still to come', async () => {
    await wallet.control('PATCH offers/gym', { until: 1000 });
    await wallet.control('PATCH offers/yoga', { products: [] });
    await wallet.store.dispatch(endpoints.getRedeemableRewardOffers.initiate());

    const groups = selectors.getRedeemableOffersByState(wallet.store.getState());
    expect(Object.values(groups).map((offers) => offers.map(({ id }) => id))).toEqual([
      ['shoes', 'coffee', 'meals'],
      ['gym', 'backpack'],
      ['yoga', 'cinema', 'books'],
    ]);
    expect(groups.active[0]?.products.map(({ id }) => id)).toEqual(['shoes-15', 'shoes-25', 'shoes-40']);
  });

  // Makes a draft on the server but leaves the ordering to the caller, who can first prepare how
  // the server will answer. getOrdered reads the store anew at each call.
  async function draftPurchase() {
    const { orderPurchase } = await import('./orderPurchase');
    const { dispatch, getState } = wallet.store;
    const draft = endpoints.makePurchase.initiate({
      offerId: 'coffee',
      productId: 'coffee-1',
      email: 'a@b.example',
    });
    const { purchase } = await dispatch(draft).unwrap();
    return {
      purchase,
      order: () => dispatch(orderPurchase({ offerId: 'coffee', purchaseId: purchase.id })),
      getOrdered: () => getState().rewardsV2.untoldPurchase?.purchaseId,
    };
  }

  it('an order counts once the server lists it, also when its copy is refused', async () => {
    const { purchase, order, getOrdered } = await draftPurchase();
    // The same refusal serves twice. At first the server does not carry out the order, so the
    // history lacks the purchase and the error comes through. With carriedOut it refuses although
    // the order is placed; the history then shows the purchase, and it counts.
    const refused = { match: 'initiate', status: 422, body: { errors: [{ code: 'closed', status: 422 }] } };

    await wallet.control('POST answers', refused);
    await expect(order()).rejects.toEqual(refused.body);
    expect(getOrdered()).toBeUndefined();
    await wallet.control('POST answers', { ...refused, carriedOut: true });
    await order();
    expect(getOrdered()).toBe(purchase.id);
  });

  it('an offer can be ordered while the history can’t be read', async () => {
    const { purchase, order, getOrdered } = await draftPurchase();
    // Set only after the draft is made, because drafts are posted to an address ending in
    // purchases.json, too.
    await wallet.control('POST answers', { match: 'purchases.json', status: 500, times: 99 });
    await order();
    expect(getOrdered()).toBe(purchase.id);
  });

  it('pages through the history without a gap or a purchase twice', async () => {
    const bought = orders(wallet.sandbox.world, 'sandy.roziv.near');
    const buy = (id: number) =>
      bought.push({
        id: String(id),
        offerId: 'coffee',
        productId: 'coffee-1',
        state: 'pending',
        initiatedAt: 0,
      });
    // Emptied in place, since the sandbox holds this very array.
    bought.length = 0;
    [1, 2, 3, 4, 5].forEach(buy);
    // Reads one page and returns the merged ids with the next cursor. Without forceRefetch a page
    // asked for before would come from the cache and never reach the reducer.
    const read = async (page?: string) => {
      await wallet.store.dispatch(
        endpoints.getPurchases.initiate({ page, per_page: 2 }, { forceRefetch: true }),
      );
      const state = wallet.store.getState();
      return [
        selectors.getHistoryRedeemableRewardOffers(state).map(({ id }) => Number(id)),
        selectors.getHistoryNextPage(state),
      ];
    };

    expect(await read()).toEqual([[5, 4], '2']);
    expect(await read('2')).toEqual([[5, 4, 3, 2], '3']);
    // The list starts again while the third page is on its way.
    expect(await read()).toEqual([[5, 4], '2']);
    // The stored cursor is '2' again, so the answer for page '3' is dropped.
    expect(await read('3')).toEqual([[5, 4], '2']);
    // A new purchase shifts the pages.
    buy(6);
    // The server's pages are now 6 5, 4 3 and 2 1. Page '2' brings 4 and 3; 4 is known already, so
    // only 3 is appended.
    expect(await read('2')).toEqual([[5, 4, 3], '3']);
    // Purchase 6 stays out until the first page is read again.
    expect(await read('3')).toEqual([[5, 4, 3, 2, 1], null]);
  });
});

// The first row shows that redeemed_at outweighs the state: a pending purchase with a date counts
// as bought.
it.each([
  [{ state: 'pending', redeemed_at: '2026-07-10' }, 'bought'],
  [{ state: 'confirmed' }, 'waiting_for_redeem'],
  [{ state: 'pending' }, 'pending'],
  [{ state: 'canceled' }, null],
] as const)('calls the purchase %j %s', (purchase, state) => {
  expect(getRedeemingState({ id: 1, ...purchase })).toBe(state);
});

// Without gas the total is 12 - 3 = 9. A balance of exactly 9 still suffices for that, 8.999 does
// not.
it.each([
  [12, true, true],
  [9, false, true],
  [8.999, false, false],
])(
  'holds a balance of %d against a total of 12 with 3 for gas',
  (balance, canAffordTotal, canAffordWithoutGas) => {
    expect(canAffordPurchase(new BN(String(balance) as Units), new BN(12n), new BN(3n))).toEqual({
      canAffordTotal,
      canAffordWithoutGas,
    });
  },
);

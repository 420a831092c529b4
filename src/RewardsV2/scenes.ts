import type { Motion, Scene, Setting } from '../../e2e/Scene';

/** Leaves the promo for a page, and goes to one of its sections. */
const open =
  (page: 'Buy' | 'Win', pill?: string): Scene['act'] =>
  async (wallet) => {
    await wallet.getByTestId(page === 'Buy' ? 'buyOffersButton' : 'winRewardsButton').click();
    await wallet.page.waitForTimeout(1200);
    if (pill) await wallet.getByRole('button', { name: pill, exact: true }).last().click();
  };

const offer = (id: string, name: string, setting: Setting = {}): Scene => ({
  route: 'RedeemableRewardDetails',
  params: { id },
  name,
  waitMs: 1500,
  ...setting,
});
const choose: Scene['act'] = (wallet) => wallet.getByText('15% off').click();

const pending = { offerId: 'shoes', purchaseId: 'open' };
const addPending: Scene['prepare'] = (wallet, account) =>
  wallet.control(`POST purchases/${account?.accountId}`, {
    id: 'open',
    offerId: 'shoes',
    productId: 'shoes-15',
    state: 'pending',
  });

const answering =
  (match: string, body: object): Scene['prepare'] =>
  (wallet) =>
    wallet.control('POST answers', { match, times: 1000, status: 200, body });

export const scenes: Scene[] = [
  { route: 'RewardsV2', name: 'promo' },
  { route: 'RewardsV2', name: 'promo, dragged', film: (wallet) => wallet.fling({ y: -120 }) },
  {
    route: 'RewardsV2',
    name: 'an offer opens',
    act: open('Buy'),
    film: (wallet) => wallet.getByText('Up to 40% off shoes').first().click(),
  },
  { route: 'RewardsV2', name: 'buy', act: open('Buy') },
  { route: 'RewardsV2', name: 'sold out', act: open('Buy', 'Sold out'), waitMs: 1000 },
  {
    route: 'RewardsV2',
    name: 'buy, vertical',
    flags: { feature_redeemable_offers_vertical_view: true, feature_redeemable_offers_cta_pink: true },
    act: open('Buy'),
  },
  { route: 'RewardsV2', name: 'win', act: open('Win') },
  { route: 'RewardsV2', name: 'win', narrow: true, act: open('Win') },
  { route: 'RewardsV2', name: 'coming soon', act: open('Win', 'Coming soon'), waitMs: 1000 },
  { route: 'RewardsV2', name: 'finished', act: open('Win', 'Finished'), waitMs: 1000 },
  {
    route: 'RewardsV2',
    name: 'buy, none',
    prepare: answering('reward_offers_extended.json', { offers: [] }),
    act: open('Buy'),
  },
  {
    route: 'RewardsV2',
    name: 'win, none',
    prepare: answering('reward_offers.json', { items: [], types: {} }),
    act: open('Win'),
  },
  { route: 'RewardsV2', name: 'buy, no answer', waiting: 'reward_offers_extended.json', act: open('Buy') },
  {
    route: 'RewardsV2',
    name: 'history',
    async act(wallet) {
      await open('Buy')?.(wallet);
      await wallet.getByRole('button', { name: 'History', exact: true }).click();
    },
    waitMs: 1000,
  },
  offer('shoes', 'top'),
  offer('shoes', 'end', {
    act: (wallet) => wallet.getByText('Terms and Conditions').scrollIntoViewIfNeeded(),
  }),
  offer('shoes', 'checkout', { act: choose }),
  offer('shoes', 'checkout', { act: choose, narrow: true }),
  offer('shoes', 'no address', { user: 'empty', act: choose }),
  offer('meals', 'too poor', { act: (wallet) => wallet.getByText('50% off for a year').click() }),
  {
    route: 'TransactionInProgress',
    params: { ...pending, afterTransaction: true },
    prepare: addPending,
    waitMs: 2500,
  },
  { route: 'TransactionInProgress', name: 'slow', params: pending, prepare: addPending, waitMs: 2500 },
  { route: 'OfferError', params: { errorCode: 'out_of_stock' }, waitMs: 2500 },
  { route: 'Instructions', params: { offerId: 'coffee', purchaseId: 'demo-2' } },
];

export const motions: Motion[] = [
  {
    route: 'RewardsV2',
    name: 'the promo folds',
    move: (wallet) => wallet.fling({ y: -300 }, { x: 190, y: 380 }),
  },
];

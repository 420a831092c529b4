import type { Motion, Scene } from '../../e2e/Scene';

/** Leaves the promo for a page, and goes to one of its sections. */
const open =
  (page: 'Buy' | 'Win', pill?: string): Scene['act'] =>
  async (wallet) => {
    await wallet.getByTestId(page === 'Buy' ? 'buyOffersButton' : 'winRewardsButton').click();
    await wallet.page.waitForTimeout(1200);
    if (pill) await wallet.getByRole('button', { name: pill, exact: true }).last().click();
  };

export const scenes: Scene[] = [
  { route: 'RewardsV2', name: 'promo' },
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
];

export const motions: Motion[] = [
  {
    route: 'RewardsV2',
    name: 'the promo folds',
    move: (wallet) => wallet.fling({ y: -300 }, { x: 190, y: 380 }),
  },
];

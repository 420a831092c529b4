/*
 * Lists the states in which the end-to-end tests open the top-up screens, and the motions they
 * follow. A route that appears more than once is told apart by name, and flags or a prepare step
 * set up what differs.
 */
import type { Motion, Scene } from '../../e2e/Scene';

const withoutOffer = { feature_balance_boosters_offer: false };
/**
 * Puts the card in a state that isPastPayment counts as paid.
 */
const paid: Scene['prepare'] = (wallet, account) =>
  wallet.control(`PUT boosters/${account?.accountId}`, { state: 'bought' });

/**
 * The 4000 ms of the booster scene outlast the 3840 ms after which BoostersOpening starts its
 * zoom.
 */
export const scenes: Scene[] = [
  { route: 'TopUp', name: 'offer' },
  {
    route: 'TopUp',
    name: 'pulled up',
    prepare: paid,
    act: (wallet) => wallet.fling({ y: -300 }, { x: 100, y: 460 }),
  },
  { route: 'TopUp', name: 'providers', flags: withoutOffer },
  {
    route: 'TopUp',
    name: 'not available',
    flags: { ...withoutOffer, feature_multiple_top_up_providers: false },
  },
  { route: 'TopUp', name: 'narrow', narrow: true },
  { route: 'BoostersPaymentWidget' },
  { route: 'BoostersOpening', name: 'pack' },
  { route: 'BoostersOpening', name: 'booster', waitMs: 4000 },
  { route: 'BoostersStatus', prepare: paid },
  { route: 'BoostersStatus', name: 'no card', flags: withoutOffer },
];

export const motions: Motion[] = [
  // The rest of the show, which has begun while the scene opened.
  { route: 'BoostersOpening', move: ({ page }) => page.waitForTimeout(5000) },
];

/*
 * Lists the screens to open in the end-to-end wallet, with the params, flags, balances and actions
 * that bring each into the wanted state. The small helpers take their text or amount first and
 * return a function of the wallet, which is the form that act and move expect. Longer flows are
 * put together from shorter ones: create runs reachTerms and then confirmUntil. Scenes of the same
 * route are told apart by their name.
 */
import type { Motion, Scene } from '../../../e2e/Scene';
import type { Wallet } from '../../../e2e/wallet';

/**
 * Shared by the scenes that pay directly, so that they show the same fees: 0.5 to stake and 0.25
 * to unstake.
 */
const direct = {
  feature_meta_txns: {},
  feature_jars_gas_fees_stake: 0.5,
  feature_jars_gas_fees_unstake: 0.25,
};
const rockstar = { productId: '365d_12apy' };
/** The demo wallet's finished jar. */
const idle = { jarIndex: 1 };

const type = (amount: string) => (wallet: Wallet) => wallet.getByTestId('input').fill(amount);
/**
 * The match is exact, so "Monthly" doesn't hit a longer sentence with that word in it. The same
 * text may occur more than once, and the last occurrence is tapped.
 */
const tap = (text: string) => (wallet: Wallet) => wallet.getByText(text, { exact: true }).last().tap();

/**
 * Waits until the swipeable action is there, because a swipe that follows at once would find
 * nothing to move.
 */
const reachTerms = (amount: string) => async (wallet: Wallet) => {
  await type(amount)(wallet);
  await tap('Continue')(wallet);
  await wallet.getByTestId('swipeableAction').waitFor();
};

/**
 * Waiting for the text makes the scene end on the result, not on the payment still under way. The
 * text has to be one that appears after success alone, or the wait ends too early.
 */
const confirmUntil = (text: string) => async (wallet: Wallet) => {
  await wallet.swipeToConfirm();
  await wallet.getByText(text).waitFor();
};

/**
 * Needs an open amount screen and enough balance for 100. The terms must be reached first, as they
 * hold the action that is swiped.
 */
const create = async (wallet: Wallet) => {
  await reachTerms('100')(wallet);
  await confirmUntil('Jar created')(wallet);
};

/**
 * Params and flags belong to one scene, so a variant has to repeat what it needs: "emptied" names
 * both idle and direct again. The principal of the refilled jar is a string of 500 and 18 zeros,
 * too large for an exact number.
 */
export const scenes: Scene[] = [
  { route: 'GrowSelectDuration' },
  { route: 'JarSelectAmount', params: rockstar },
  { route: 'JarSelectAmount', name: 'too much', params: rockstar, narrow: true, act: type('99999.5') },
  { route: 'JarSelectAmount', name: 'products', params: rockstar, act: tap('Est. Rewards') },
  {
    route: 'JarSelectAmount',
    name: 'terms',
    params: { productId: 'steps_365d_20apy' },
    act: reachTerms('100'),
  },
  {
    route: 'JarSelectAmount',
    name: 'terms, direct and large',
    params: rockstar,
    user: 'empty',
    balances: { ROZIV: '6000' },
    flags: direct,
    act: reachTerms('5000'),
  },
  { route: 'JarSelectAmount', name: 'made', params: rockstar, flags: direct, act: create },
  {
    route: 'JarSuccess',
    name: 'upsell',
    flags: {
      feature_jar_creation_upsell_url: '/grow/home',
      feature_jar_creation_upsell_image_url: '/files/jars/upsell.webp',
    },
  },
  { route: 'JarTerms', params: idle, waitMs: 1500 },
  { route: 'JarSuccess', params: idle },
  { route: 'JarsRegrow', act: tap('Jar breakdown'), waitMs: 1500 },
  {
    route: 'JarsRegrow',
    name: 'promotion',
    flags: {
      feature_jars_restake_all: false,
      feature_jars_restake_all_promo_widget: true,
      feature_jars_restake_all_growable_widget: false,
      feature_grow_promo_card: true,
    },
    // Scrolling by a fling is needed in this scene alone, so it has no helper.
    act: (wallet) => wallet.fling({ y: -400 }),
  },
  { route: 'JarsRegrow', name: 'nothing idle', user: 'empty', balances: { ROZIV: '1234.5' } },
  {
    route: 'JarsRegrowSuccess',
    params: {
      jarViews: [{ id: 9, product_id: '180d_6apy', principal: `500${'0'.repeat(18)}`, created_at: 0 }],
    },
  },
  { route: 'JarsClaim', waitMs: 1500 },
  { route: 'JarsClaim', name: 'claimed', act: confirmUntil('You claimed') },
  { route: 'JarWithdraw', params: idle, waitMs: 1500 },
  { route: 'JarWithdraw', name: 'direct', params: idle, flags: direct },
  { route: 'JarWithdraw', name: 'emptied', params: idle, flags: direct, act: confirmUntil('is now empty') },
  { route: 'CeFiJarWithdraw', params: { depositId: 1 } },
  {
    route: 'CeFiJarWithdraw',
    name: 'emptied',
    params: { depositId: 1 },
    act: confirmUntil('is now empty'),
    waitMs: 2000,
  },
  { route: 'StepsRate' },
  { route: 'StepsTrends' },
  { route: 'StepsTrends', name: 'monthly', act: tap('Monthly'), waitMs: 1000 },
  { route: 'StepsTrends', name: 'yearly', narrow: true, act: tap('Yearly') },
  { route: 'StepsTrends', name: 'no steps', user: 'empty' },
];

/**
 * Starts from the weekly chart and uses the same tap as the "monthly" scene, here for the movement
 * itself.
 */
export const motions: Motion[] = [{ route: 'StepsTrends', move: tap('Monthly') }];

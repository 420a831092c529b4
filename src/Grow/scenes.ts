/*
 * Describes the states of the Grow screens as data for an end-to-end runner: which route to open,
 * under what flags, user and balances, and which gestures to make there. Small builders fill in
 * the route and name for a group of scenes and spread the caller's setting last, so an entry can
 * replace any default except where a builder merges it. Helpers such as `tapping` take their
 * arguments first and return a function of the wallet, which serves as `act`. The three lists are
 * joined in `scenes`; a motion also has a `move`, which relies on its `act` having run.
 */
import type { Motion, Scene, Setting } from '../../e2e/Scene';
import type { Wallet } from '../../e2e/wallet';
import type { Units } from '../utils/decimal';
import { finishOnboarding } from '../../sandbox/wallet/onboardings';

const noRefill = { feature_jars_restake_all: false };

const tapping =
  (...texts: string[]) =>
  async (wallet: Wallet) => {
    // The taps are awaited one by one, so three times 'Next' walks three steps. Where a text
    // occurs more than once, the last match in the document is taken.
    for (const text of texts) await wallet.getByText(text, { exact: true }).last().tap();
  };

// The first home

async function turn({ fling, page }: Wallet, pages: number, isRTL = false) {
  // Each fling is followed by 450 ms, so that one page has time to settle before the next fling
  // starts. Four pages therefore take at least 1.8 seconds, and zero pages do nothing.
  for (let turned = 0; turned < pages; turned++) {
    // In a right-to-left layout the pages lie the other way round, so moving on means a fling to
    // the right.
    await fling({ x: isRTL ? 240 : -240 });
    await page.waitForTimeout(450);
  }
}

/**
 * Matches by the ending of the test id, whatever stands between: "frontJar-7-true" fits,
 * "frontJar-7-false" does not.
 */
const frontCard = /^frontJar-.*-true$/;

/**
 * Starts 110 px above the lower edge, so at y = 690 in a viewport 800 high. Playwright gives null
 * for a page without a fixed viewport, and then this throws.
 */
const lift = ({ fling, page }: Wallet) =>
  fling({ y: -260 }, { x: 100, y: page.viewportSize()!.height - 110 });

/** Turns so many pages on, then perhaps lifts the card. */
const turning =
  (pages: number, { lifts = false } = {}) =>
  async (wallet: Wallet) => {
    // The card has to be there before the direction is read from it. With zero pages this wait and
    // the pause after it are all that happens, which the first motion uses.
    await wallet.getByTestId(frontCard).waitFor();
    await wallet.page.waitForTimeout(400);
    // The direction comes from the page itself: `closest` finds an enclosing right-to-left element
    // or gives null. Playwright's `evaluate` demands exactly one match, so only one card may carry
    // the "-true" id at this moment.
    await turn(
      wallet,
      pages,
      await wallet.getByTestId(frontCard).evaluate((jar) => !!jar.closest('[dir=rtl]')),
    );
    if (lifts) await lift(wallet);
  };

/**
 * `flags` is taken out of the setting and merged, because the spread at the end would otherwise
 * replace the whole object and lose the flag that turns the second home off. Anything else in the
 * setting, `prepare` included, replaces the default.
 */
const firstHome = (name: string, { flags, ...setting }: Setting = {}): Scene => ({
  route: 'Grow',
  name: `first home ${name}`,
  flags: { feature_grow_l1_v2: false, ...flags },
  // `Grow` navigates to JarsOnboarding on focus as long as the onboarding should show, which would
  // cover the home that the scene is about.
  prepare: ({ sandbox }, account) => finishOnboarding(sandbox.world, account!.accountId, 'defi_jars'),
  ...setting,
});

/**
 * The numbers given to `turning` are places in the carousel: three pages on for the running jar,
 * four for the unlocked one, five for the legacy one. If the demo user's jars change in number or
 * order, these must follow.
 */
const firstHomeScenes: Scene[] = [
  firstHome('new jar'),
  firstHome('running', { flags: noRefill, act: turning(3) }),
  firstHome('unlocked', {
    flags: { feature_rewards_small_ui_improvements: false },
    act: turning(4, { lifts: true }),
  }),
  firstHome('legacy', { flags: noRefill, act: turning(5, { lifts: true }) }),
  firstHome('narrow', { narrow: true, act: turning(2, { lifts: true }) }),
  firstHome('too little', { flags: { ...noRefill, feature_grow_minimum_staking_amount: 50_000 } }),
  firstHome('no jars', { user: 'empty', waitMs: 1500 }),
  firstHome('reward promo', {
    user: 'empty',
    // Brings the button to the middle of the view by script, so the result doesn't depend on how
    // far a fling would carry.
    async act({ getByTestId }) {
      await getByTestId('promoButton').evaluate((button) => button.scrollIntoView({ block: 'center' }));
    },
  }),
  firstHome('maintenance', { flags: { feature_jars_maintenance_mode_forced: true } }),
];

// The second home, its categories and products

const newcomer = { user: 'empty', balances: { ROZIV: '1840' } } as const;

/**
 * Made to be spread into a larger setting, as in 'categories', which adds flags and an act. A
 * `prepare` written after the spread would replace this one, and the jars would not be made.
 */
const withJars = (...jars: object[]): Setting => ({
  ...newcomer,
  async prepare({ control }, account) {
    // Posted one after another, so the jars are made in the order of the arguments.
    for (const jar of jars) await control(`POST jars/${account?.accountId}`, jar);
  },
});

const scrolled =
  (y: number) =>
  async ({ page }: Wallet) => {
    // A wheel event goes to whatever lies under the pointer, so the mouse is first placed over the
    // content.
    await page.mouse.move(180, 400);
    await page.waitForTimeout(600);
    await page.mouse.wheel(0, y);
  };

/**
 * `waitMs` stands before the spread, so a scene may set its own. Flags are not merged here: a
 * scene's `flags` are taken as they are.
 */
const secondHome = (name: string, setting: Setting): Scene => ({
  route: 'Grow',
  name: `v2 home ${name}`,
  waitMs: 1200,
  ...setting,
});
const category = (category: string, name: string, setting: Setting = {}): Scene => ({
  route: 'Category',
  params: { category },
  name: `v2 ${category} ${name}`,
  ...setting,
});
const product = (productId: string, name: string, setting: Setting = {}): Scene => ({
  route: 'Product',
  params: { productId },
  name: `v2 ${name}`,
  through: ['Category'],
  ...setting,
});

const tour = { feature_grow_v2_onboarding: true, feature_grow_l1_promo_card: true };
const steps = { productId: 'steps_365d_20apy', amount: '400' };

/**
 * 'refill' and 'growing' differ only in the flag for restaking all jars. The same flag is turned
 * off wherever a scene needs the view without that offer.
 */
const secondHomeScenes: Scene[] = [
  secondHome('refill', {}),
  secondHome('growing', { flags: noRefill }),
  secondHome('categories', {
    ...withJars({ productId: 'sprint_30d_18apy', amount: '1250.5', ageDays: 3 }),
    flags: { feature_grow_l1_button_type: 'primary', feature_jars_new_interests_component: true },
    act: scrolled(600),
  }),
  secondHome('narrow', { narrow: true, act: scrolled(260) }),
  secondHome('tour', { flags: tour }),
  secondHome('tour promo', { flags: tour, act: tapping('Next', 'Next', 'Next') }),
  secondHome('no jars', newcomer),
  secondHome('no tokens', { user: 'empty', balances: { ROZIV: '0' } }),
  secondHome('explainer', { ...newcomer, act: tapping('Introducing Vovivi Zede') }),
  secondHome('latest rewards', { ...newcomer, act: scrolled(4000) }),
  secondHome('maintenance', { flags: { feature_jars_maintenance_mode_forced: true } }),
  secondHome('server down', { failing: 'jars.json' }),
  category('originals', 'header'),
  category('originals', 'products', { act: scrolled(900) }),
  category('promos', 'offer', newcomer),
  category('anniversaries', 'promo jar', {
    flags: { feature_jars_category_promo_jar_id: 'sprint_30d_18apy' },
  }),
  category('promos', 'picker', { flags: noRefill, act: tapping('Promos') }),
  category('steps', 'offer', newcomer),
  category('steps', 'jars', { flags: noRefill, act: scrolled(300) }),
  category('steps', 'no steps', { ...withJars({ ...steps, ageDays: 5 }), narrow: true, act: scrolled(300) }),
  product('365d_12apy', 'running', { flags: noRefill }),
  product('180d_6apy', 'idle', { act: scrolled(600) }),
  product('first_jar', 'legacy', { flags: noRefill, act: scrolled(600) }),
  product('sprint_30d_18apy', 'offer'),
  { route: 'JarsOnboarding', name: 'v2 stories', through: ['Category'] },
];

// What is done with jars

const direct = {
  feature_meta_txns: {},
  feature_jars_gas_fees_stake: 0.5,
  feature_jars_gas_fees_unstake: 0.25,
};
const rockstar = { productId: '365d_12apy' };
/** The demo wallet's finished jar. */
const idle = { jarIndex: 1 };

/**
 * `fill` replaces the whole content at once, so text already in the field doesn't matter.
 */
const type = (amount: string) => (wallet: Wallet) => wallet.getByTestId('input').fill(amount);

/**
 * Ends only when the swipe control is on the screen, so a confirmation can follow directly.
 */
const reachTerms = (amount: string) => async (wallet: Wallet) => {
  await type(amount)(wallet);
  await tapping('Continue')(wallet);
  await wallet.getByTestId('swipeableAction').waitFor();
};

/**
 * The text is matched as a part, so 'is now empty' also finds a sentence that begins with a jar's
 * name. If it never appears, the wait times out and the scene fails.
 */
const confirmUntil = (text: string) => async (wallet: Wallet) => {
  await wallet.swipeToConfirm();
  await wallet.getByText(text).waitFor();
};

/**
 * The order matters: the control that is swiped exists only after the amount was entered and
 * continued.
 */
const create = async (wallet: Wallet) => {
  await reachTerms('100')(wallet);
  await confirmUntil('Jar created')(wallet);
};

const operationScenes: Scene[] = [
  { route: 'GrowSelectDuration' },
  { route: 'JarSelectAmount', params: rockstar },
  { route: 'JarSelectAmount', name: 'too much', params: rockstar, narrow: true, act: type('99999.5') },
  { route: 'JarSelectAmount', name: 'products', params: rockstar, act: tapping('Est. Rewards') },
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
  { route: 'JarsRegrow', act: tapping('Jar breakdown'), waitMs: 1500 },
  {
    route: 'JarsRegrow',
    name: 'promotion',
    flags: {
      feature_jars_restake_all: false,
      feature_jars_restake_all_promo_widget: true,
      feature_jars_restake_all_growable_widget: false,
      feature_grow_promo_card: true,
    },
    act: (wallet) => wallet.fling({ y: -400 }),
  },
  { route: 'JarsRegrow', name: 'nothing idle', user: 'empty', balances: { ROZIV: '1234.5' } },
  {
    route: 'JarsRegrowSuccess',
    params: {
      jarViews: [
        { id: 9, product_id: '180d_6apy', principal: `500${'0'.repeat(18)}` as Units, created_at: 0 },
      ],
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
  { route: 'StepsTrends', name: 'monthly', act: tapping('Monthly'), waitMs: 1000 },
  { route: 'StepsTrends', name: 'yearly', narrow: true, act: tapping('Yearly') },
  { route: 'StepsTrends', name: 'no steps', user: 'empty' },
];

export const scenes = [...firstHomeScenes, ...secondHomeScenes, ...operationScenes];

/** Where the button is: found before the frames are counted. */
let monthly: { x: number; y: number };

export const motions: Motion[] = [
  { ...firstHome('flings'), act: turning(0), move: (wallet) => turn(wallet, 4) },
  { ...firstHome('lifting a card'), act: turning(1), waitMs: 400, move: lift },
  {
    route: 'StepsTrends',
    // Kept in the module's variable for `move`, which then needs no lookup of its own.
    // `boundingBox` gives null for an invisible element, so the button has to be visible here.
    act: async ({ getByText }) => (monthly = (await getByText('Monthly').boundingBox())!),
    // The box's x and y are its upper left corner; 5 px inwards lands on the button itself.
    move: ({ page }) => page.touchscreen.tap(monthly.x + 5, monthly.y + 5),
  },
];

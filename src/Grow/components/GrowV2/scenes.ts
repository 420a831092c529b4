/*
 * Lists the states in which the e2e run opens the Grow home and the pages reached from it. Each
 * entry joins a route with a setting: flags, balances, a step that prepares the server, and an
 * action on the opened page. The small builders fill in route and name, and the setting is spread
 * last, so an entry can override their defaults.
 */
import type { Scene, Setting } from '../../../../e2e/Scene';
import type { Wallet } from '../../../../e2e/wallet';

const noRefill = { feature_jars_restake_all: false };
const newcomer = { user: 'empty', balances: { ROZIV: '1840' } } as const;

/**
 * Starts from the newcomer, so the jars given here are added to an empty user with 1840 ROZIV.
 * Spread it before other keys of a setting, or it will overwrite their user and balances.
 */
const withJars = (...jars: object[]): Setting => ({
  ...newcomer,
  async prepare({ control }, account) {
    // Awaited one by one, so the server receives the jars in the order given.
    for (const jar of jars) await control(`POST jars/${account?.accountId}`, jar);
  },
});

const scrolled =
  (y: number) =>
  async ({ page }: Wallet) => {
    // The wheel acts on what lies under the pointer, so the pointer has to be over the page before
    // it turns.
    await page.mouse.move(180, 400);
    await page.waitForTimeout(600);
    await page.mouse.wheel(0, y);
  };

const tapping =
  (...texts: string[]) =>
  async (wallet: Wallet) => {
    // Takes the last exact match, since a text can occur more than once. The taps run in turn, so
    // giving "Next" three times moves the tour on by three steps.
    for (const text of texts) await wallet.getByText(text, { exact: true }).last().tap();
  };

/**
 * The wait of 1200 ms is a default that a setting can replace.
 */
const home = (name: string, setting: Setting): Scene => ({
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
 * An entry that changes nothing passes an empty setting or none at all. Spreading withJars first
 * lets an entry add its own flags and action to the prepared jars, as "categories" does.
 */
export const scenes: Scene[] = [
  home('refill', {}),
  home('growing', { flags: noRefill }),
  home('categories', {
    ...withJars({ productId: 'sprint_30d_18apy', amount: '1250.5', ageDays: 3 }),
    flags: { feature_grow_l1_button_type: 'primary', feature_jars_new_interests_component: true },
    act: scrolled(600),
  }),
  home('narrow', { narrow: true, act: scrolled(260) }),
  home('tour', { flags: tour }),
  home('tour promo', { flags: tour, act: tapping('Next', 'Next', 'Next') }),
  home('no jars', newcomer),
  home('no tokens', { user: 'empty', balances: { ROZIV: '0' } }),
  home('explainer', { ...newcomer, act: tapping('Introducing Vovivi Zede') }),
  home('latest rewards', { ...newcomer, act: scrolled(4000) }),
  home('maintenance', { flags: { feature_jars_maintenance_mode_forced: true } }),
  home('server down', { ...newcomer, failing: 'jars.json' }),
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

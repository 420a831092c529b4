/*
 * Lists the states in which the home and minting curve screens are shown to the end-to-end tools.
 * Small settings are spread into scenes: prepare sets up the account's data, act works the opened
 * app, and waitMs gives it time to settle. When two settings share a key the later one wins, so
 * those combined here set different ones.
 */
import type { Motion, Scene, Setting } from '../../e2e/Scene';
import { allCardFlags, allCardKinds, listCards, pauseMinting, scrollHome } from '../../e2e/homeCards';

const allCards: Setting = { flags: allCardFlags, prepare: (wallet) => listCards(wallet, allCardKinds) };
/**
 * The same flags as for all cards, but with the blocks switched off.
 */
const fixedColumn = { ...allCardFlags, roziv_wallet_screen_blocks_enabled: false };

const scrolled = (top: number): Setting => ({
  async act(wallet) {
    // The card has to be there first, as a column that is still filling may be too short to scroll
    // that far.
    await wallet.getByTestId('mintingRateCard').waitFor();
    await scrollHome(wallet, top);
  },
  waitMs: 700,
});

const tap = (testID: string): Setting => ({ act: (wallet) => wallet.getByTestId(testID).tap(), waitMs: 900 });

const paused: Setting = {
  // Needs a scene with an account; without one, reading accountId would throw.
  prepare: (wallet, account) =>
    pauseMinting(wallet, account!.accountId, '2026-03-01T12:00Z', '2026-05-19T12:00Z'),
  waitMs: 2000,
};

const prizeClaimed: Setting = {
  flags: allCardFlags,
  async prepare(wallet, account) {
    await listCards(wallet, ['spin_the_wheel', 'trivia', 'minting_rate', 'about']);
    // The claim time is in whole seconds, not milliseconds, and 5000 seconds back is about 83
    // minutes ago.
    await wallet.control(`PATCH wheels/${account!.accountId}`, {
      state: 'completed',
      number_of_spins: 1,
      claimed_at: Math.floor(Date.now() / 1000) - 5000,
      reward: { config_id: 8 },
    });
    await wallet.control(`PUT trivia/memberships/${account!.accountId}`, { state: 'joined' });
  },
};

const telegramLink: Setting = {
  act: (wallet) => wallet.around('openLink', 'roziv://telegram-connect?token=abc'),
  waitMs: 1500,
};

/**
 * Six of the scenes come from a list of scroll offsets, from 480 to 3780 in steps of 660, and are
 * named after them.
 */
export const scenes: Scene[] = [
  { route: 'Home', name: 'top' },
  { route: 'Home', name: 'top, deck', ...scrolled(240) },
  { route: 'Home', name: 'top, new user', user: 'empty', narrow: true, flags: allCardFlags },
  { route: 'Home', name: 'top, loading', waiting: '/near/' },
  { route: 'Home', name: 'top, failed', failing: 'jars.json', waitMs: 1500 },
  ...[480, 1140, 1800, 2460, 3120, 3780].map((top): Scene => ({
    route: 'Home',
    name: `cards from ${top}`,
    ...allCards,
    ...scrolled(top),
  })),
  { route: 'Home', name: 'cards in fixed order', flags: fixedColumn, ...scrolled(1050) },
  { route: 'Home', name: 'cards after a prize', ...prizeClaimed, ...scrolled(480) },
  { route: 'Home', name: 'popup, pause with a claim', ...paused },
  { route: 'Home', name: 'popup, pause', ...paused, flags: { feature_claim_all: false } },
  {
    route: 'Home',
    name: 'popup, premium',
    prepare: (wallet) => listCards(wallet, ['earn_more_roziv']),
    ...tap('earnMoreRozivButton'),
  },
  { route: 'Home', name: 'sheet, loyal jar', flags: { feature_restake_popup: true }, waitMs: 2500 },
  { route: 'Home', name: 'sheet, premium jar', flags: { feature_jars_promo_popup: true }, waitMs: 3500 },
  { route: 'Home', name: 'sheet, poll reminder', flags: { feature_cta_poll_id: '8' }, waitMs: 3500 },
  { route: 'Home', name: 'sheet, telegram', ...telegramLink },
  { route: 'MintingCurve' },
  { route: 'MintingCurve', narrow: true },
  { route: 'MintingCurve', name: 'explained', ...tap('readMoreButton') },
];

export const motions: Motion[] = [
  {
    route: 'Home',
    name: 'whole column',
    ...allCards,
    // Each fling is awaited before the next, so they never overlap.
    async move(wallet) {
      // These flings lead to the end, and back without pulling at the top.
      for (const y of [...Array(6).fill(-500), ...Array(4).fill(500)]) await wallet.fling({ y });
    },
  },
];

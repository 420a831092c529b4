/*
 * Describes states of the Grow home for the end-to-end tools, as scenes and as motions. home
 * supplies the route, the base flags and a finished onboarding, and turning builds the gestures
 * that bring a given card into view.
 */
import type { Motion, Scene, Setting } from '../../../../e2e/Scene';
import type { Wallet } from '../../../../e2e/wallet';
import { finishOnboarding } from '../../../../sandbox/wallet/onboardings';

/** Turns so many pages towards the left, then perhaps lifts the card. */
const turning =
  (pages: number, { lifts = false } = {}) =>
  async ({ fling, page, getByTestId }: Wallet) => {
    // The gestures start once an active jar page exists. The fixed pauses give the carousel time
    // to settle, as a fling during a turn could miss its page.
    await getByTestId('activeJarPage').waitFor();
    await page.waitForTimeout(400);
    for (let turned = 0; turned < pages; turned++) {
      await fling({ x: -240 });
      await page.waitForTimeout(450);
    }
    // With zero pages the loop is skipped, so turning(0, { lifts: true }) just lifts the current
    // card.
    if (lifts) await fling({ y: -260 }, { x: 100, y: page.viewportSize()!.height - 110 });
  };

/**
 * Flags are taken out and merged, so a scene adds to the base flags instead of replacing them.
 * Other settings are spread last and win over the defaults.
 */
const home = (name: string, { flags, ...setting }: Setting = {}): Scene => ({
  route: 'Grow',
  name: `first home ${name}`,
  flags: { feature_grow_l1_v2: false, ...flags },
  prepare: ({ sandbox }, account) => finishOnboarding(sandbox.world, account!.accountId, 'defi_jars'),
  ...setting,
});

const noRefill = { feature_jars_restake_all: false };

export const scenes: Scene[] = [
  home('new jar'),
  home('running', { flags: noRefill, act: turning(3) }),
  home('unlocked', {
    flags: { feature_rewards_small_ui_improvements: false },
    act: turning(4, { lifts: true }),
  }),
  home('legacy', { flags: noRefill, act: turning(5, { lifts: true }) }),
  home('narrow', { narrow: true, act: turning(2, { lifts: true }) }),
  home('too little', { flags: { ...noRefill, feature_grow_minimum_staking_amount: 50_000 } }),
  home('no jars', { user: 'empty', waitMs: 1500 }),
  home('reward promo', {
    user: 'empty',
    async act({ getByTestId }) {
      await getByTestId('promoButton').evaluate((button) => button.scrollIntoView({ block: 'center' }));
    },
  }),
  home('maintenance', { flags: { feature_jars_maintenance_mode_forced: true } }),
];

export const motions: Motion[] = [
  { ...home('flings'), move: turning(4) },
  { ...home('lifting a card'), act: turning(1), move: turning(0, { lifts: true }) },
];

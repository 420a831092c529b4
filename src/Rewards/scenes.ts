import type { Scene } from '../../e2e/Scene';

const flags = { feature_reward_offers_v2_enabled: false };
const closeIntro: Scene['act'] = (wallet) => wallet.getByRole('button', { name: "Let's go" }).click();
const tap =
  (...testIds: string[]): Scene['act'] =>
  async (wallet) => {
    await closeIntro(wallet);
    for (const testId of testIds) await wallet.getByTestId(testId).click();
  };

export const scenes: Scene[] = [
  { route: 'RewardsIntro', flags, through: ['Rewards'] },
  { route: 'RewardsIntro', flags, through: ['Rewards'], narrow: true },
  { route: 'Rewards', flags, act: closeIntro },
  {
    route: 'Rewards',
    name: 'vertical, nothing in jars',
    user: 'empty',
    flags: {
      ...flags,
      feature_opt_in_offers_vertical_view: true,
      feature_rewards_small_ui_improvements: false,
      feature_prize_draws_cta_pink: true,
    },
    act: closeIntro,
  },
  { route: 'Rewards', name: 'balance', flags, act: tap('stackedBalanceContainer') },
  {
    route: 'Rewards',
    name: 'about jars',
    flags,
    act: tap('stackedBalanceContainer', 'infoContainer'),
    waitMs: 1200,
  },
];

import type { Scene, Setting } from '../../e2e/Scene';
import type { RewardOffer } from './store/types';

const flags = { feature_reward_offers_v2_enabled: false };
const closeIntro: Scene['act'] = (wallet) => wallet.getByRole('button', { name: "Let's go" }).click();
const tap =
  (...testIds: string[]): Scene['act'] =>
  async (wallet) => {
    await closeIntro(wallet);
    for (const testId of testIds) await wallet.getByTestId(testId).click();
  };

const press =
  (...names: string[]): NonNullable<Scene['act']> =>
  async (wallet) => {
    for (const name of names) {
      await wallet.getByRole('button', { name }).last().click();
      await wallet.page.waitForTimeout(700);
    }
  };

const ENTER = 'Enter prize draw';
const direct = { feature_meta_txns: { rewardsOptIn: false } };
const draw = (id: number, name: string, setting: Setting = {}): Scene => ({
  route: 'RewardDetails',
  params: { id },
  name,
  waitMs: 1500,
  ...setting,
});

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
  { route: 'Rewards', name: 'server down', flags, failing: 'reward_offers', act: closeIntro },
  draw(102, 'open'),
  draw(105, 'locked', { narrow: true }),
  draw(104, 'entered'),
  draw(111, 'over'),
  draw(101, 'entry, free', { flags: { feature_rewards_employee_toggle: true }, act: press(ENTER) }),
  draw(102, 'entry, relayed', { act: press(ENTER) }),
  draw(102, 'entry, direct', { flags: direct, narrow: true, act: press(ENTER) }),
  draw(102, 'entry, too poor', {
    prepare: (wallet) => wallet.control('PATCH draws/102', { fee: 90_000 }),
    act: press(ENTER),
  }),
  draw(101, 'entry, address', { act: press(ENTER, 'Change email') }),
  draw(101, 'entry, waiting', { waiting: 'optin', act: press(ENTER, ENTER) }),
  draw(101, 'entry, phone', { act: press(ENTER, ENTER, 'Submit') }),
  draw(101, 'entry, countries', { act: press(ENTER, ENTER, 'Country') }),
  draw(101, 'entry, done', {
    flags: { feature_rewards_phone_number_opt_in: false },
    act: press(ENTER, ENTER),
  }),
  {
    route: 'RewardResults',
    name: 'waiting',
    params: ({ sandbox }) => ({
      offer: { id: 109, image_url: `${sandbox.url}/files/offers/tickets.webp` } as RewardOffer,
    }),
  },
  draw(109, 'results, won', { act: press('Find out'), waitMs: 3500 }),
  draw(110, 'results, lost', { act: press('Find out'), waitMs: 3000 }),
  draw(109, 'won', { act: press('Find out', 'Close') }),
  draw(110, 'lost', { act: press('Find out', 'Close') }),
];

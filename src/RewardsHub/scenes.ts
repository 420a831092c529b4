/*
 * Lists the states in which the hub is opened for end-to-end scenes, each with its flags, user and
 * server behaviour.
 */
import type { Scene } from '../../e2e/Scene';

const flags = { feature_rewards_hub: true };
/**
 * Brings the transactions card into view, since it stands last on the page.
 */
const toEnd: Scene['act'] = (wallet) =>
  wallet.getByTestId('hubTransactions').evaluate((card) => card.scrollIntoView());
const option = { maxApy: 3, img: '/files/growth/flex.webp', url: '/' };

/**
 * The hub's flag is spread in again wherever a scene adds flags of its own.
 */
export const scenes: Scene[] = [
  { route: 'RewardsHub', flags },
  { route: 'RewardsHub', flags, narrow: true },
  { route: 'RewardsHub', name: 'latest', flags, act: toEnd },
  { route: 'RewardsHub', name: 'prize draws', flags, params: { screen: 'Rewards' } },
  {
    route: 'RewardsHub',
    name: 'new user, an option closed',
    user: 'empty',
    flags: {
      ...flags,
      feature_growth_options: [
        { ...option, title: 'Flex Jars', available: true },
        { ...option, title: 'Step Jars', available: false },
      ],
    },
    act: toEnd,
  },
  { route: 'RewardsHub', name: 'no answers', flags, waiting: 'jars', failing: 'feed' },
  { route: 'RewardsHub', name: 'server down', flags, failing: 'jars' },
];

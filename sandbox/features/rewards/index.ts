import type { GrowthOptionRecord } from '../../../src/RewardsHub/flags';
import type { Feature } from '../../world/Feature';
import { drawEndpoints, drawsControl, enter, findDraw } from './draws';
import { offerEndpoints, offersControl } from './offers';

const growthOptions: GrowthOptionRecord[] = [
  {
    title: 'Flex Jars',
    maxApy: 3,
    available: true,
    img: '/files/growth/flex.webp',
    url: '/rewards-hub/flex',
  },
  {
    title: 'Fixed Jars',
    maxApy: 12,
    available: true,
    img: '/files/growth/fixed.webp',
    url: '/rewards-hub/fix',
  },
];

export const rewards: Feature = {
  endpoints: [...drawEndpoints, ...offerEndpoints],
  control: [...drawsControl, ...offersControl],
  flags: {
    feature_rewards: true,
    feature_rewards_win_lose: true,
    feature_reward_offers_v2_enabled: true,
    feature_rewards_small_ui_improvements: true,
    feature_rewards_phone_number_opt_in: true,
    feature_growth_options: growthOptions,
  },
  furnish(world, demoAccountId) {
    // One draw to wait for, one won and one lost.
    for (const id of [104, 109, 110]) enter(world, demoAccountId, id, 'sandy@example.com');
    findDraw(world, 109).lucky = [demoAccountId];
  },
};

import { addLockup, roziv, rozivAmount } from '../../chain/holdings';
import type { Feature } from '../../world/Feature';
import { addToFeed, feed, feedControl, toParty } from './feed';
import { rates } from './rates';

const HOUR = 3600 * 1000;

const tokens = (amount: string) => rozivAmount(roziv.toUnits(amount));

export const portfolio: Feature = {
  endpoints: [...rates, ...feed],
  control: feedControl,
  furnish(world, demoAccountId) {
    addLockup(world, demoAccountId, '600', 0.25);

    const now = world.clock.now();
    const gift = {
      sender: toParty(world, 'maya.roziv.near'),
      receiver: toParty(world, demoAccountId),
      amount: tokens('25'),
    };
    addToFeed(world, demoAccountId, { type: 'transfer', resource: gift }, now - 20 * HOUR);
    addToFeed(world, demoAccountId, { type: 'mint', resource: { amount: tokens('6.2') } }, now - 2 * HOUR);
  },
};

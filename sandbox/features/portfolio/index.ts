import { addLockup } from '../../chain/holdings';
import type { Feature } from '../../world/Feature';
import { rates } from './rates';

export const portfolio: Feature = {
  endpoints: rates,
  furnish(world, demoAccountId) {
    addLockup(world, demoAccountId, '600', 0.25);
  },
};

import { mintForSteps } from '../../chain/holdings';
import type { Feature } from '../../world/Feature';

export const claimAll: Feature = {
  furnish(world, demoAccountId) {
    mintForSteps(world, demoAccountId, '18.4');
  },
};

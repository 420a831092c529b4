import { jarRoutes, type JarParams } from 'src/Grow/jarRoutes';
import { childScreens, type PrizeDrawParams } from 'src/Rewards/childRoutes';
import { createStack } from 'src/shared/navigation/createStack';
import type { Nested } from 'src/shared/navigation/types';

export type RewardsHubParams = PrizeDrawParams &
  Pick<JarParams, 'JarsClaim'> & {
    RewardsHub: Nested<{ Grow: undefined; Rewards: undefined }>;
  };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RewardsHubParams {}
  }
}

export const Navigator = createStack<RewardsHubParams>('RewardsHub', {
  RewardsHub: { load: () => import('./Root/screens/RewardsHub') },
  ...childScreens,
  // The claim sheet leads to it, and there is no Grow tab beside the hub.
  JarsClaim: jarRoutes.JarsClaim,
});

import { childScreens, type PrizeDrawParams } from 'src/Rewards/childRoutes';
import { createStack } from 'src/shared/navigation/createStack';
import type { Nested } from 'src/shared/navigation/types';

export type RewardsHubParams = PrizeDrawParams & {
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
});

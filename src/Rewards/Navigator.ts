/*
 * Builds the rewards stack from its own first screen and the prize draw screens it shares with
 * other stacks.
 */
import { createStack } from 'src/shared/navigation/createStack';
import { childScreens, type PrizeDrawParams } from './childRoutes';

export type RewardsParams = PrizeDrawParams & {
  Rewards: undefined;
};

/**
 * Merging into the global list lets untyped navigation hooks know these routes.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends RewardsParams {}
  }
}

export const Navigator = createStack<RewardsParams>('Rewards', {
  Rewards: { load: () => import('./screens/Rewards') },
  ...childScreens,
});

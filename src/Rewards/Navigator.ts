import { createStack } from 'src/shared/navigation/createStack';
import { notBuilt } from 'src/shared/navigation/routes';
import { childScreens, type PrizeDrawParams } from './childRoutes';

export type RewardsParams = PrizeDrawParams & {
  Rewards: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RewardsParams {}
  }
}

export const Navigator = createStack<RewardsParams>('Rewards', {
  Rewards: notBuilt,
  ...childScreens,
});
